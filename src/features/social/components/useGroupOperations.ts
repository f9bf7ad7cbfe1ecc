/*
 * Gives feed cards their operations for a group by wrapping the group thunks, each of which gets
 * `list` as its last argument.
 */
import {
  deleteCommentAndReloadGroupItem,
  refreshGroupItem,
  sendBoostAndReloadGroupItem,
  sendCommentAndReloadGroupItem,
} from '@/store/groups/feed/actions';
import type { GroupListKey } from '@/store/groups/feed/reducer';
import { useAppDispatch } from '@/store/hooks';
import type { FeedOperations } from './cards/parts';

/** What the cards of a group's feed do, bound to the list that holds them. */
export function useGroupOperations(list: GroupListKey): FeedOperations {
  const dispatch = useAppDispatch();
  // The object and its functions are new on each render. `refreshItem` drops its promise, while
  // the other three return what their dispatch gives.
  return {
    sendCommentAndReloadItems: (id, text) => dispatch(sendCommentAndReloadGroupItem(id, text, list)),
    sendBoostAndReloadItems: (id, boosted) => dispatch(sendBoostAndReloadGroupItem(id, boosted, list)),
    deleteCommentAndReloadItems: (commentId, id) => dispatch(deleteCommentAndReloadGroupItem(commentId, id, list)),
    refreshItem: (id) => void dispatch(refreshGroupItem(id, list)),
  };
}
