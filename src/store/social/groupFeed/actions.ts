import { callApi } from '@/api/callApi';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import { GetGroupInfoService } from '@/api/social/GetGroupInfoService';
import { PostGroupService } from '@/api/social/PostGroupService';
import type { GroupId, ItemFilter, LastId } from '@/api/social/records';
import type { Thunk } from '../../types';
import { reactionsOf } from '../reactions';
import { submit } from '../submit';
import {
  CLEAR_FLOW_FILTER,
  CLEAR_GROUP_ITEMS,
  DELETING_GROUP_MESSAGE,
  GROUP_ITEM_REFRESH_FAILED,
  GROUP_ITEM_REFRESHED,
  GROUP_ITEM_REFRESHING,
  GROUP_ITEMS_LOADED,
  GROUP_ITEMS_LOADING,
  GROUP_ITEMS_LOADING_FAILED,
  GROUP_MESSAGE_DELETED,
  GROUP_MESSAGE_SENT,
  type GroupListKey,
  SENDING_GROUP_MESSAGE,
  SET_FLOW_FILTER,
} from './reducer';

export const setFlowFilter = (filter: ItemFilter) => SET_FLOW_FILTER({ filter });

export const clearFlowFilter = () => CLEAR_FLOW_FILTER();

/** A page of the open group's feed, by default under the stored filter. Tells whether it arrived. */
export const loadGroupActivities =
  (page?: LastId, filter?: ItemFilter | null, groupType: GroupListKey = 'groupitems'): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { currentGroupId: groupId, flowFilter } = getState().social;
    if (groupId === null) return false;
    const load = { groupId, groupType, filter: filter ?? flowFilter };
    dispatch(GROUP_ITEMS_LOADING(load));
    const { error, payload } = await callApi(dispatch, GetGroupInfoService.loadFlow(groupId, page, load.filter));
    if (error) dispatch(GROUP_ITEMS_LOADING_FAILED(load));
    else dispatch(GROUP_ITEMS_LOADED({ ...load, items: payload.result.items, lastId: payload.result.last_id, page }));
    return !error;
  };

export const clearGroupActivities = () => CLEAR_GROUP_ITEMS();

export const refreshGroupItem =
  (itemId: number, groupType: GroupListKey): Thunk =>
  async (dispatch) => {
    dispatch(GROUP_ITEM_REFRESHING());
    const { error, payload } = await callApi(dispatch, GetFriendsFlowService.loadOne(itemId));
    dispatch(error ? GROUP_ITEM_REFRESH_FAILED() : GROUP_ITEM_REFRESHED({ item: payload.result, groupType }));
  };

const react = reactionsOf('SOCIAL', 'failed');

export const sendCommentAndReloadGroupItem = (itemId: number, text: string, list: GroupListKey) =>
  react.comment(itemId, text, refreshGroupItem(itemId, list));

export const sendBoostAndReloadGroupItem = (itemId: number, boosted: boolean, list: GroupListKey) =>
  react.boost(itemId, boosted, refreshGroupItem(itemId, list));

export const deleteCommentAndReloadGroupItem = (commentId: number, itemId: number, list: GroupListKey) =>
  react.deleteComment(commentId, itemId, refreshGroupItem(itemId, list));

/** Each image is a JPEG data URL. `onDone` is called once the list has been reloaded, or the post has failed. */
export const postMessageToGroup =
  (
    groupId: GroupId,
    text: string,
    images: readonly string[],
    onDone?: (posted: boolean) => void,
    filter?: ItemFilter | null,
    list?: GroupListKey,
  ): Thunk<boolean> =>
  async (dispatch) => {
    const posted = await dispatch(
      submit({
        request: PostGroupService.postMessage(groupId, text, images),
        start: SENDING_GROUP_MESSAGE(),
        end: GROUP_MESSAGE_SENT(),
        alert: 'social.errors.message_group',
        after: loadGroupActivities(null, filter, list),
      }),
    );
    onDone?.(posted);
    return posted;
  };

export const deletePost = (itemId: number) =>
  submit({
    request: PostGroupService.deleteMessage(itemId),
    start: DELETING_GROUP_MESSAGE(),
    end: GROUP_MESSAGE_DELETED({ itemId }),
    failed: GROUP_MESSAGE_DELETED({}),
    alert: 'connection_error',
  });
