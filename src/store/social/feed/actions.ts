/*
 * Loads the friends feed page by page and sends boosts and comments for its items. There are two
 * sets of actions: the first keeps its items in the store and reloads the one item after a change,
 * while those ending in `_nostate` serve screens that hold the item and leave it to them to update
 * it.
 */
import { PostBoostService } from '@/api/diary/PostBoostService';
import type { CommentRecord } from '@/api/diary/records';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { ItemId, LastId } from '@/api/social/records';
import { tellFailed } from '../../dialogs';
import { newComment } from '../../once/newComment';
import { deletion } from '../../sending';
import type { Thunk } from '../../types';
import { load, loadOne, save } from '../../work';
import { THREAD_LOADED, threadOf } from '../comments/reducer';
import { reactionsOf } from '../reactions';
import { loadedPage } from '../streamItems';
import { CLEAR_ITEMS, ITEM_REFRESHED, ITEMS_LOADED } from './reducer';

/**
 * The first page of the friends feed, or the one after `page`. Tells whether it arrived. With `keepsRest`, a first page
 * leaves the later ones in place.
 */
export const loadStreamActivities =
  (page?: LastId, keepsRest?: boolean): Thunk<boolean> =>
  async (dispatch) =>
    !!(await dispatch(
      load({
        request: GetFriendsFlowService.load(page),
        // The page that was asked for goes along with the reply, so that an answer that no longer
        // fits the feed can be told apart.
        loaded: (reply) => ITEMS_LOADED(loadedPage(reply, page, keepsRest)),
      }),
    ));

export const clearStreamActivities = () => CLEAR_ITEMS();

/**
 * Besides replacing the item, this action lets the store drop a sent comment that had arrived
 * before and is now missing.
 */
export const refreshItem = (itemId: number) =>
  load({ request: GetFriendsFlowService.loadOne(itemId), loaded: (item) => ITEM_REFRESHED({ item }) });

const react = reactionsOf();

/**
 * The reload is handed over as an action and not dispatched here, as it must not run when sending
 * fails.
 */
export const sendCommentAndReloadItem = (itemId: number, text: string) =>
  react.comment(itemId, text, refreshItem(itemId));

export const sendBoostAndReloadItem = (itemId: number, boosted: boolean) =>
  react.boost(itemId, boosted, refreshItem(itemId));

export const deleteCommentAndReloadItem = (commentId: number, itemId: number) =>
  react.deleteComment(commentId, itemId, refreshItem(itemId));

// For screens that hold their item themselves.

export const refreshItem_nostate = (itemId: ItemId) =>
  loadOne({
    request: GetFriendsFlowService.loadOne(itemId),
    // The item itself is not stored. Its comments are passed on only so that the sent comments
    // held for this thread can be compared with them.
    loaded: (item) => THREAD_LOADED({ thread: threadOf({ id: item.id }), comments: item.object.comments }),
  });

export const deleteStreamComment_nostate = (commentId: number, itemId: ItemId) =>
  save({
    request: deletion(DeleteCommentService.deleteStreamComment(commentId, itemId)),
    tell: tellFailed('social.errors.comment'),
  });

export const sendBoost_nostate = (itemId: number, boosted: boolean) =>
  save({ request: PostBoostService.postBoost(itemId, boosted, 'streamitem'), tell: tellFailed('social.errors.boost') });

/** Resolves to what the service says of the new comment, which may be nothing but that it has been saved. */
export const sendComment_nostate =
  (id: number, text: string, kind = 'streamitem'): Thunk<Partial<CommentRecord> | undefined> =>
  async (dispatch) => {
    // An answer without a result becomes an empty object, so a caller can tell a saved comment
    // from a failed one, which gives undefined.
    const { error, payload } = await dispatch(newComment(id, text, kind));
    if (!error) return { ...payload.result };
    tellFailed('social.errors.comment')();
    return undefined;
  };
