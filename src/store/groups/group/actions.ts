import { GetGroupInfoService } from '@/api/groups/GetGroupInfoService';
import { GetGroupsService } from '@/api/groups/GetGroupsService';
import { PostGroupService } from '@/api/groups/PostGroupService';
import type { GroupAccess, GroupDraft, GroupReference } from '@/api/groups/records';
import type { RequestDescriptor } from '@/api/request';
import { GetFriendsService } from '@/api/social/GetFriendsService';
import type { GroupId } from '@/api/social/records';
import { pageOnTop, screenOnTop } from '@/navigation/AppNavigation';
import { tellFailed } from '../../dialogs';
import { doOnce } from '../../once/doOnce';
import { sendOnce } from '../../once/sendOnce';
import { deletion } from '../../sending';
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

const newGroup = (draft: GroupDraft) =>
  sendOnce({
    key: `${screenOnTop()} group`,
    fields: { name: draft.name, description: draft.description },
    look: GetGroupsService.getGroups,
    read: ({ result }) => result.socialgroups,
    save: (id) => PostGroupService.createGroup({ ...draft, id: id ?? null }),
  });

/** Creates a group, or changes the one with the given id. `image` is a JPEG data URL. */
export const createGroup = (
  name: string,
  description: string,
  access: GroupAccess,
  image?: string | null,
  id: GroupId | null = null,
  onDone?: (id: number | undefined) => void,
) => {
  const draft: GroupDraft = { name, description, type: 'other', language_code: 'en', access, id };
  return save({
    request: id ? PostGroupService.createGroup(draft) : newGroup(draft),
    saved:
      ({ id: savedId }) =>
      async (dispatch) => {
        // The group exists even without its picture, so this still counts as done.
        if (image && savedId) await dispatch(save({ request: PostGroupService.uploadImage(savedId, image) }));
        onDone?.(savedId);
      },
    tell: tellFailed('social.errors.create_group'),
  });
};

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
