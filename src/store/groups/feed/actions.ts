/*
 * Loads, filters, reacts to and posts in the feed of a group. A load takes the open group from the
 * state, announces what it wants with GROUP_ITEMS_LOADING and sends the same description along
 * with the reply, by which the reducer recognises a late answer. Reactions reload the one item
 * they touched, and a new post reloads the list. Posting goes through `sendOnce`, which is told
 * how to find a post that an earlier try may already have brought into the group.
 */
import { GetGroupInfoService } from '@/api/groups/GetGroupInfoService';
import { PostGroupService } from '@/api/groups/PostGroupService';
import { GONE } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { GroupId, ItemFilter, LastId } from '@/api/social/records';
import { tellFailed } from '../../dialogs';
import { formOnTop } from '../../once/forms';
import { sendOnce } from '../../once/sendOnce';
import { printOf } from '../../once/traces';
import { answered, deletion, type Sendable } from '../../sending';
import { reactionsOf } from '../../social/reactions';
import { loadedPage } from '../../social/streamItems';
import type { Thunk } from '../../types';
import { load, save } from '../../work';
import {
  CLEAR_FLOW_FILTER,
  CLEAR_GROUP_ITEMS,
  GROUP_ITEM_REFRESHED,
  GROUP_ITEMS_LOADED,
  GROUP_ITEMS_LOADING,
  GROUP_MESSAGE_DELETED,
  type GroupListKey,
  SET_FLOW_FILTER,
} from './reducer';

export const setFlowFilter = (filter: ItemFilter) => SET_FLOW_FILTER({ filter });

export const clearFlowFilter = () => CLEAR_FLOW_FILTER();

/** A page of the open group's feed, by default under the stored filter. Tells whether it arrived. */
export const loadGroupActivities =
  (
    page?: LastId,
    filter?: ItemFilter | null,
    groupType: GroupListKey = 'groupitems',
    keepsRest?: boolean,
  ): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { currentGroupId: groupId, flowFilter } = getState().social;
    if (groupId === null) return false;
    // `??` makes null fall back to the stored filter just like a left-out one: with 'workout'
    // stored, a null filter still loads workouts.
    const wanted = { groupId, groupType, filter: filter ?? flowFilter };
    dispatch(GROUP_ITEMS_LOADING(wanted));
    return !!(await dispatch(
      load({
        request: GetGroupInfoService.loadFlow(groupId, page, wanted.filter),
        loaded: (reply) => GROUP_ITEMS_LOADED({ ...wanted, ...loadedPage(reply, page, keepsRest) }),
      }),
    ));
  };

export const clearGroupActivities = () => CLEAR_GROUP_ITEMS();

export const refreshGroupItem = (itemId: number, groupType: GroupListKey) =>
  load({
    request: GetFriendsFlowService.loadOne(itemId),
    loaded: (item) => GROUP_ITEM_REFRESHED({ item, groupType }),
  });

const react = reactionsOf();

export const sendCommentAndReloadGroupItem = (itemId: number, text: string, list: GroupListKey) =>
  react.comment(itemId, text, refreshGroupItem(itemId, list));

export const sendBoostAndReloadGroupItem = (itemId: number, boosted: boolean, list: GroupListKey) =>
  react.boost(itemId, boosted, refreshGroupItem(itemId, list));

export const deleteCommentAndReloadGroupItem = (commentId: number, itemId: number, list: GroupListKey) =>
  react.deleteComment(commentId, itemId, refreshGroupItem(itemId, list));

/** A post can't be changed. One that was written anew before the second try takes the place of the first. */
const removePost =
  (id: number): Thunk<Outcome<object>> =>
  async (dispatch) => {
    // A successful removal is still answered as an error, with GONE as its payload, since nothing
    // has been posted in its place yet. A failed removal is passed on unchanged.
    const removal = await dispatch(deletion(PostGroupService.deleteMessage(id)));
    return removal.error ? removal : { error: true, payload: GONE };
  };

/**
 * Describes a post so that a repeated try can be matched with what the group already holds. `look`
 * fetches the first page of posts, and `read` flattens each into its content, id and author for
 * comparison with `fields`. In `save`, no id means posting, an id with the same post needs no
 * request, and an id with a different one removes the old post.
 */
function newPost(groupId: GroupId, text: string, images: readonly string[], user: number | undefined) {
  const { name, goesOn } = formOnTop();
  return sendOnce({
    key: `${name} post ${groupId}`,
    fields: { content: text, user },
    typed: [text, ...images.map(printOf)].join('\n'),
    look: () => GetGroupInfoService.loadFlow(groupId, null, 'group_post'),
    read: ({ result }) => result.items.map(({ id, user, object }) => ({ ...object, id, user: user.id })),
    save(id, isSame): Sendable<object> {
      if (!id) return PostGroupService.postMessage(groupId, text, images);
      return isSame ? answered({}) : removePost(id);
    },
    // Searches both lists, because a post can stand in either.
    hasSeen: (id, { social }) => [...social.postitems, ...social.groupitems].some((item) => item.id === id),
    goesOn,
  });
}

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
  async (dispatch, getState) => {
    const posted = await dispatch(
      save({
        request: newPost(groupId, text, images, getState().home.user.id),
        // `null` asks for the first page. The group is read from the state at this point, so the
        // reload is for the group that is open by then, whichever `groupId` was posted to.
        saved: () => loadGroupActivities(null, filter, list),
        tell: tellFailed('social.errors.message_group'),
      }),
    );
    onDone?.(posted);
    return posted;
  };

export const deletePost = (itemId: number) =>
  save({ request: deletion(PostGroupService.deleteMessage(itemId)), saved: () => GROUP_MESSAGE_DELETED({ itemId }) });
