/*
 * Finds the item that a comments screen is about, together with its comments and owner. What the
 * route carries is used directly. Otherwise the parent is loaded by id and type, and the owner is
 * loaded in a second step if only a user id came with it. The same loader serves `findTarget`, so
 * a comment can be sent before the screen has its item.
 */
import type { CommentRecord } from '@/api/diary/records';
import type { Id } from '@/navigation/route';
import type { RouteParams } from '@/navigation/types';
import { getNotation_nostate } from '@/store/diary/entry/actions';
import { useAppDispatch } from '@/store/hooks';
import type { CommentTarget } from '@/store/social/comments/reducer';
import { refreshItem_nostate } from '@/store/social/feed/actions';
import { loadUser_nostate } from '@/store/social/profile/actions';
import type { Thunk } from '@/store/types';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { type CommentedItem, targetOf } from '../../commentedItem';

type Params = RouteParams['comments'];

interface Loaded {
  item: CommentedItem;
  comments?: readonly CommentRecord[];
  user?: Params['user'];
  userId?: Id;
}

/**
 * Any other parent type is not loaded, and `findTarget` then gives undefined.
 */
const LOADABLE = ['streamitem', 'stream_comment', 'stream_pepp', 'workout'];

const loadParent =
  (id: Id, parentType: string): Thunk<Loaded | null | undefined> =>
  async (dispatch) => {
    // Every loadable type but a workout goes through the feed, where `id` is that of the stream
    // item.
    if (parentType !== 'workout') {
      const item = await dispatch(refreshItem_nostate(id));
      return item && { item, comments: item.object.comments, user: item.user };
    }
    const data = await dispatch(getNotation_nostate(id, 'workout'));
    // The entry's type need not declare a `user`, so it is read through a looser type, and a
    // missing entry reads as an empty object.
    const { user }: Pick<Loaded, 'user'> & object = data ?? {};
    // `user_id` is handed on so that the hook can load the owner when the entry has no `user`.
    return data && { item: { type: 'workout', data }, comments: data.comments, user, userId: data.user_id };
  };

/** For a comment that is sent before its item has come: where it goes. */
export const findTarget =
  ({ id = 0, parentType = '' }: Pick<Params, 'id' | 'parentType'>): Thunk<CommentTarget | undefined> =>
  async (dispatch) => {
    const parent = LOADABLE.includes(parentType) && (await dispatch(loadParent(id, parentType)));
    return parent ? targetOf(parent.item) : undefined;
  };

/** The item, its comments and its owner: as the route gives them, or loaded by the ids that it gives. */
export function useCommentedItem(params: Params) {
  const dispatch = useAppDispatch();
  const { id, parentType = '' } = params;
  const mustLoad = !params.item && id !== undefined && LOADABLE.includes(parentType);
  const parent = useLoad(mustLoad ? () => dispatch(loadParent(id, parentType)) : null, id);
  // Loaded values go over those of the route. Before a result is there, the route's values stand
  // alone.
  const { item, comments, user, userId } = { ...params, ...parent.result };

  // On return, a loaded parent is fetched anew. Otherwise the caller's `refresh` runs, if it gave
  // one.
  useReturn(() => (mustLoad ? parent.onRefresh() : params.refresh?.()));

  // Without its owner the screen only lacks its header.
  const owner = useLoad(user || userId === undefined ? null : () => dispatch(loadUser_nostate(userId)), userId);

  const { loading, failed, gone, onRefresh } = parent;
  return { item, comments, owner: user ?? owner.result?.user, loading, failed, gone, retry: onRefresh };
}
