import { callApi } from '@/api/callApi';
import { PostBoostService } from '@/api/diary/PostBoostService';
import { PostCommentService } from '@/api/diary/PostCommentService';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { ItemId, LastId } from '@/api/social/records';
import { withoutState } from '../../home/kinds';
import type { Thunk } from '../../types';
import { reactionsOf } from '../reactions';
import {
  CLEAR_ITEMS,
  ITEM_REFRESH_FAILED,
  ITEM_REFRESHED,
  ITEM_REFRESHING,
  ITEMS_LOADED,
  ITEMS_LOADING,
  ITEMS_LOADING_FAILED,
} from './reducer';

/** The first page of the friends feed, or the one after `page`. Tells whether it arrived. */
export const loadStreamActivities =
  (page?: LastId): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(ITEMS_LOADING());
    const { error, payload } = await callApi(dispatch, GetFriendsFlowService.load(page));
    if (error) dispatch(ITEMS_LOADING_FAILED());
    else dispatch(ITEMS_LOADED({ items: payload.result.items, lastId: payload.result.last_id, page }));
    return !error;
  };

export const clearStreamActivities = () => CLEAR_ITEMS();

export const refreshItem =
  (itemId: number): Thunk =>
  async (dispatch) => {
    dispatch(ITEM_REFRESHING());
    const { error, payload } = await callApi(dispatch, GetFriendsFlowService.loadOne(itemId));
    dispatch(error ? ITEM_REFRESH_FAILED() : ITEM_REFRESHED({ item: payload.result }));
  };

const react = reactionsOf('SOCIAL', 'failed');

export const sendCommentAndReloadItem = (itemId: number, text: string) =>
  react.comment(itemId, text, refreshItem(itemId));

export const sendBoostAndReloadItem = (itemId: number, boosted: boolean) =>
  react.boost(itemId, boosted, refreshItem(itemId));

export const deleteCommentAndReloadItem = (commentId: number, itemId: number) =>
  react.deleteComment(commentId, itemId, refreshItem(itemId));

// For screens that hold their item themselves. These show no alert, and reject after a failure.

export const refreshItem_nostate = (itemId: ItemId) => withoutState(GetFriendsFlowService.loadOne(itemId));

export const sendComment_nostate = (id: number, text: string, kind = 'streamitem') =>
  withoutState(PostCommentService.postComment(id, text, kind));

export const deleteStreamComment_nostate = (commentId: number, itemId: ItemId) =>
  withoutState(DeleteCommentService.deleteStreamComment(commentId, itemId));

export const sendBoost_nostate = (itemId: number, boosted: boolean) =>
  withoutState(PostBoostService.postBoost(itemId, boosted, 'streamitem'));
