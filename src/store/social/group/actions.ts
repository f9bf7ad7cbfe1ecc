import { callApi } from '@/api/callApi';
import type { RequestDescriptor } from '@/api/request';
import { GetGroupInfoService } from '@/api/social/GetGroupInfoService';
import type { GroupAccess, GroupDraft, GroupReference } from '@/api/social/groupRecords';
import { PostGroupService } from '@/api/social/PostGroupService';
import type { GroupId } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showFailure, showMessage } from '../../alerts';
import type { Thunk } from '../../types';
import { loadGroups } from '../groupLists/actions';
import { submit } from '../submit';
import {
  CREATING_GROUP,
  GROUP_CREATED,
  GROUP_INVITATION_SENT,
  GROUP_JOINED,
  GROUP_LEFT,
  GROUP_LOADED,
  GROUP_NOTIFICATIONS_SET,
  JOINING_GROUP,
  JOINING_GROUP_FAILED,
  LEAVING_GROUP,
  LEAVING_GROUP_FAILED,
  LOADING_GROUP,
  SENDING_GROUP_INVITATION,
  SET_CURRENT_GROUP,
  SETTING_GROUP_NOTIFICATIONS,
} from './reducer';

export const setCurrentGroup = (group: GroupReference) => SET_CURRENT_GROUP({ group });

/** Always ends with true: after a failure the group is shown as it is held. */
export const loadGroup =
  (groupId: GroupId): Thunk<true> =>
  async (dispatch) => {
    dispatch(LOADING_GROUP({ groupId }));
    const { error, payload } = await callApi(dispatch, GetGroupInfoService.loadGroup(groupId));
    dispatch(GROUP_LOADED({ groupId, group: error ? undefined : payload.result }));
    return true;
  };

const setNotifications =
  (groupId: GroupId, request: RequestDescriptor<unknown>): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(SETTING_GROUP_NOTIFICATIONS());
    const { error } = await callApi(dispatch, request);
    dispatch(GROUP_NOTIFICATIONS_SET());
    // Also after a failure: the switch then springs back to what the service holds.
    void dispatch(loadGroup(groupId));
    return !error;
  };

export const turnOnGroupNotifications = (groupId: GroupId) =>
  setNotifications(groupId, GetGroupInfoService.turnOnGroupNotifications(groupId));

export const turnOffGroupNotifications = (groupId: GroupId) =>
  setNotifications(groupId, GetGroupInfoService.turnOffGroupNotifications(groupId));

export const joinGroup = (groupId: GroupId) =>
  submit({
    request: GetGroupInfoService.joinGroup(groupId),
    start: JOINING_GROUP(),
    end: GROUP_JOINED(),
    failed: JOINING_GROUP_FAILED(),
    alert: 'social.errors.join_group',
    after: (dispatch) => void dispatch(loadGroup(groupId)),
  });

/** Closes the group's screen when it has worked. */
export const leaveGroup = (groupId: GroupId) =>
  submit({
    request: GetGroupInfoService.leaveGroup(groupId),
    start: LEAVING_GROUP(),
    end: GROUP_LEFT({ groupId }),
    failed: LEAVING_GROUP_FAILED(),
    alert: 'social.errors.leave_group',
    after(dispatch) {
      void dispatch(loadGroups());
      ReactNavigationActions.pop();
    },
  });

/** Creates a group, or changes the one with the given id. `image` is a JPEG data URL. */
export const createGroup =
  (
    name: string,
    description: string,
    access: GroupAccess,
    image?: string | null,
    id: GroupId | null = null,
    onDone?: (id: number | undefined) => void,
  ): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(CREATING_GROUP());
    const draft: GroupDraft = { name, description, type: 'other', language_code: 'en', access, id };
    const { error, payload } = await callApi(dispatch, PostGroupService.createGroup(draft));
    if (error) {
      showMessage(strings('failed'), strings('social.errors.create_group'));
      dispatch(GROUP_CREATED());
      return false;
    }
    const savedId = payload.result.id;
    const upload = image && savedId ? await callApi(dispatch, PostGroupService.uploadImage(savedId, image)) : undefined;
    // The group exists even without its picture, so this still counts as done.
    if (upload?.error) showFailure();
    dispatch(GROUP_CREATED());
    onDone?.(savedId);
    return true;
  };

export const inviteToGroup = (groupId: GroupId, userId: number) =>
  submit({
    request: PostGroupService.inviteToGroup(groupId, [userId]),
    start: SENDING_GROUP_INVITATION(),
    end: GROUP_INVITATION_SENT(),
    alert: 'connection_error',
  });
