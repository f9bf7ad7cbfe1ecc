/*
 * Loads the members, messages and applications of a group, and changes its membership on the
 * server. The loads meant for the state end in an action that carries the group's id, so the
 * reducer can tell an answer for another group apart; the search for all members hands its ids to
 * the caller instead. The changes don't edit the lists themselves: once saved, they load the
 * affected ones again from the start.
 */
import { GetGroupInfoService } from '@/api/groups/GetGroupInfoService';
import { PostGroupService } from '@/api/groups/PostGroupService';
import type { GroupId } from '@/api/social/records';
import { tellFailed } from '../../dialogs';
import { doOnce } from '../../once/doOnce';
import { deletion } from '../../sending';
import type { SyncThunk, Thunk } from '../../types';
import { load, save } from '../../work';
import { GROUP_APPLICATIONS_LOADED, GROUP_MEMBERS_LOADED, GROUP_MESSAGES_LOADED } from './reducer';

/** With `keepsRest`, a new first page leaves what the member has scrolled to, if it follows on it. */
export const getGroupMembers = (groupId: GroupId, offset = 0, keepsRest?: boolean) =>
  load({
    request: GetGroupInfoService.loadMembers(groupId, offset),
    // A missing next offset becomes null, which stays distinct from the 0 that the state starts
    // with.
    loaded: ({ members, next_offset = null }) =>
      GROUP_MEMBERS_LOADED({ groupId, members, offset, nextOffset: next_offset, keepsRest }),
  });

/** Everyone who belongs to a group, whichever is the open one. After a failure, those who were found by then. */
export const findMembers =
  (groupId: GroupId): Thunk<readonly number[]> =>
  async (dispatch) => {
    const ids: number[] = [];
    for (let offset = 0; ; ) {
      const page = await dispatch(load({ request: GetGroupInfoService.loadMembers(groupId, offset) }));
      // A failed load gives no page, so nothing is added and the next offset counts as 0, which
      // ends the loop.
      ids.push(...(page?.members ?? []).map(({ user }) => user.id));
      const next = page?.next_offset ?? 0;
      // Only a rising offset goes on, so a missing or repeated one can't loop forever. With next
      // offsets 20, 40 and then none, the pages at 0, 20 and 40 are read, and 0 <= 40 ends it.
      if (next <= offset) return ids;
      offset = next;
    }
  };

export const getGroupMessages = (groupId: GroupId, offset = 0) =>
  load({
    request: GetGroupInfoService.loadMessages(groupId, offset),
    loaded: ({ messages, next_offset = null }) =>
      GROUP_MESSAGES_LOADED({ groupId, messages, offset, nextOffset: next_offset }),
  });

export const loadGroupApplications = (groupId: GroupId) =>
  load({
    request: GetGroupInfoService.loadGroupApplications(groupId),
    loaded: ({ applications }) => GROUP_APPLICATIONS_LOADED({ groupId, applications }),
  });

const reloadMembersAndApplications =
  (groupId: GroupId): SyncThunk =>
  (dispatch) => {
    // Both loads are started without waiting, so this thunk returns before the lists are fresh.
    void dispatch(getGroupMembers(groupId));
    void dispatch(loadGroupApplications(groupId));
  };

export const makeAdminOfGroup = (groupId: GroupId, userId: number) =>
  save({
    request: PostGroupService.makeAdminOfGroup(groupId, userId),
    saved: () => getGroupMembers(groupId),
    tell: tellFailed('social.errors.make_admin_of_group'),
  });

export const removeFromGroup = (groupId: GroupId, userId: number) =>
  save({
    request: deletion(PostGroupService.removeFromGroup(groupId, userId)),
    saved: () => getGroupMembers(groupId),
    tell: tellFailed('social.errors.remove_from_group'),
  });

export const acceptGroupApplication = (applicationId: number, groupId: GroupId) =>
  save({
    request: doOnce({
      key: `application ${applicationId} to group`,
      request: GetGroupInfoService.acceptGroupApplication(applicationId),
      look: GetGroupInfoService.loadGroupApplications(groupId),
      // The application counts as dealt with once its id is gone from the group's list; an empty
      // list passes too.
      isDone: ({ applications }) => applications.every(({ id }) => id !== applicationId),
    }),
    saved: () => reloadMembersAndApplications(groupId),
  });

export const rejectGroupApplication = (applicationId: number, groupId: GroupId) =>
  save({
    request: deletion(GetGroupInfoService.rejectGroupApplication(applicationId)),
    saved: () => reloadMembersAndApplications(groupId),
  });
