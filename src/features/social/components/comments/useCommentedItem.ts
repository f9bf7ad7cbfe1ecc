import { useEffect, useState } from 'react';
import type { CommentRecord } from '@/api/diary/records';
import type { Id } from '@/navigation/route';
import type { RouteParams } from '@/navigation/types';
import { loadUser_nostate } from '@/store/friend/actions';
import { useAppDispatch } from '@/store/hooks';
import { getNotation_nostate } from '@/store/notation/actions';
import { refreshItem_nostate } from '@/store/social/feed/actions';
import type { Thunk } from '@/store/types';
import type { CommentedItem } from '../../commentedItem';

type Params = RouteParams['comments'];

interface Loaded {
  item: CommentedItem;
  comments?: readonly CommentRecord[];
  user?: Params['user'];
  userId?: Id;
}

const STREAM_PARENTS = ['streamitem', 'stream_comment', 'stream_pepp'];

const loadParent =
  (id: Id, parentType: string): Thunk<Loaded> =>
  async (dispatch) => {
    if (parentType !== 'workout') {
      const item = await dispatch(refreshItem_nostate(id));
      return { item, comments: item.object.comments, user: item.user };
    }
    const data = await dispatch(getNotation_nostate(id, 'workout'));
    const { user }: Pick<Loaded, 'user'> & object = data;
    return { item: { type: 'workout', data }, comments: data.comments, user, userId: data.user_id };
  };

/** The item, its comments and its owner: as the route gives them, or loaded by the ids that it gives. */
export function useCommentedItem(params: Params) {
  const dispatch = useAppDispatch();
  const { id, parentType = '' } = params;
  const mustLoad = !params.item && id !== undefined && [...STREAM_PARENTS, 'workout'].includes(parentType);
  const [loaded, setLoaded] = useState<Loaded | 'failed'>();
  const [loadedOwner, setLoadedOwner] = useState<Params['user']>();
  const loading = mustLoad && loaded === undefined;

  useEffect(() => {
    if (loading) dispatch(loadParent(id, parentType)).then(setLoaded, () => setLoaded('failed'));
  }, [dispatch, loading, id, parentType]);

  const { item, comments, user, userId } = typeof loaded === 'object' ? { ...params, ...loaded } : params;

  useEffect(() => {
    if (user || userId === undefined) return;
    // Without its owner the screen only lacks its header.
    dispatch(loadUser_nostate(userId)).then(
      (profile) => setLoadedOwner(profile.user),
      () => {},
    );
  }, [dispatch, user, userId]);

  const retry = () => setLoaded(undefined);
  return { item, comments, owner: user ?? loadedOwner, loading, failed: loaded === 'failed', retry };
}
