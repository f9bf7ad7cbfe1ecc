import { callApi } from '@/api/callApi';
import { GetGroupInfoService } from '@/api/groups/GetGroupInfoService';
import { GetGroupsService } from '@/api/groups/GetGroupsService';
import { PostGroupService } from '@/api/groups/PostGroupService';
import type { GroupAccess, GroupDraft, GroupReference } from '@/api/groups/records';
import type { Outcome, RequestDescriptor } from '@/api/request';
import { GetFriendsService } from '@/api/social/GetFriendsService';
import type { GroupId } from '@/api/social/records';
import { textOf } from '@/lib/text';
import { pageOnTop, screenOnTop } from '@/navigation/AppNavigation';
import { tellFailed } from '../../dialogs';
import { doOnce } from '../../once/doOnce';
import { sendOnce } from '../../once/sendOnce';
import { deletion, offeringRetry } from '../../sending';
import type { Thunk } from '../../types';
import { loadOne, save } from '../../work';
import { loadGroups } from '../lists/actions';
import { GROUP_LOADED, SET_CURRENT_GROUP } from './reducer';

export const setCurrentGroup = (group: GroupReference) => SET_CURRENT_GROUP({ group });

/** After a failure the group is shown as it is held. */
export const loadGroup = (groupId: GroupId) =>
  loadOne({ request: GetGroupInfoService.loadGroup(groupId), loaded: (group) => GROUP_LOADED({ groupId, group }) });

const setNotifications =
  (groupId: GroupId, request: RequestDescriptor<{ result?: unknown }>): Thunk<boolean> =>
  async (dispatch) => {
    const set = await dispatch(save({ request, tell: null }));
    // Also after a failure: the switch then springs back to what the service holds.
    await dispatch(loadGroup(groupId));
    return set;
  };

export const turnOnGroupNotifications = (groupId: GroupId) =>
  setNotifications(groupId, GetGroupInfoService.turnOnGroupNotifications(groupId));

export const turnOffGroupNotifications = (groupId: GroupId) =>
  setNotifications(groupId, GetGroupInfoService.turnOffGroupNotifications(groupId));

export const joinGroup = (groupId: GroupId) =>
  save({
    request: doOnce({
      key: `join group ${groupId}`,
      request: GetGroupInfoService.joinGroup(groupId),
      look: GetGroupInfoService.loadGroup(groupId),
      // Whoever is invited joins by accepting, also if they had applied before.
      isDone: ({ is_member, has_applied, is_invited }) => is_member || (has_applied && !is_invited),
    }),
    saved: () => loadGroup(groupId),
    tell: tellFailed('social.errors.join_group'),
  });

/** Closes the group's screen when it has worked. */
export const leaveGroup =
  (groupId: GroupId): Thunk<boolean> =>
  (dispatch) => {
    const { close } = pageOnTop();
    return dispatch(
      save({
        request: deletion(GetGroupInfoService.leaveGroup(groupId)),
        saved: () => () => {
          void dispatch(loadGroups());
          close();
        },
        tell: tellFailed('social.errors.leave_group'),
      }),
    );
  };

const newDraft = { type: 'other', language_code: 'en', id: null } as const;

const newGroup = (draft: GroupDraft) =>
  sendOnce({
    key: `${screenOnTop()} group`,
    fields: { name: draft.name, description: draft.description },
    look: GetGroupsService.getGroups,
    read: ({ result }) => result.socialgroups,
    save: (id) => PostGroupService.createGroup({ ...draft, id: id ?? null }),
  });

/** What was left alone stays as it is stored: another admin may have changed it meanwhile. */
const changedGroup =
  (id: GroupId, { name, description, access }: Partial<GroupDraft>): Thunk<Outcome<{ result: { id?: number } }>> =>
  async (dispatch) => {
    const look = await callApi(dispatch, GetGroupInfoService.loadGroup(id));
    if (look.error) return look;
    const stored = look.payload.result;
    const fields = {
      name: name ?? stored.name,
      description: description ?? textOf(stored.description),
      access: access ?? stored.access,
    };
    return callApi(dispatch, PostGroupService.createGroup({ ...newDraft, ...fields, id }));
  };

/** Creates a group, or changes the given fields of the one with the given id. `image` is a JPEG data URL. */
export const createGroup = (
  name: string | undefined,
  description: string | undefined,
  access: GroupAccess | undefined,
  image?: string | null,
  id: GroupId | null = null,
  onDone?: (id: number | undefined) => void,
) =>
  save({
    request: id
      ? changedGroup(id, { name, description, access })
      : newGroup({ ...newDraft, name: name ?? '', description: description ?? '', access: access ?? 'open' }),
    saved:
      ({ id: savedId }) =>
      async (dispatch) => {
        // The group exists even without its picture, so this still counts as done.
        if (image && savedId) {
          await dispatch(save({ request: offeringRetry(PostGroupService.uploadImage(savedId, image)), tell: null }));
        }
        onDone?.(savedId);
      },
    tell: tellFailed('social.errors.create_group'),
  });

export const inviteToGroup = (groupId: GroupId, userId: number) =>
  save({
    request: doOnce({
      key: `join ${userId} to group ${groupId}`,
      request: PostGroupService.inviteToGroup(groupId, [userId]),
      look: GetFriendsService.loadFriends(groupId),
      // Whoever is neither may have a status too.
      isDone: ({ users }) =>
        users.some(({ id, group_status }) => id === userId && ['member', 'invited'].includes(group_status ?? '')),
    }),
  });
