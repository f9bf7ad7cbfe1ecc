import { selectRows } from '@/store/challenges/lists';
import type { ChallengeList } from '@/store/challenges/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';

/**
 * A list of a challenge or of challenges, as properties of a `List`. It has its pages loaded, and at each return the
 * first one again; once there are further ones, only with `renew`, which keeps them.
 */
export function useRows<Name extends ChallengeList>(
  name: Name,
  load: (offset?: number) => Thunk<unknown>,
  renew?: () => Thunk<unknown>,
) {
  const dispatch = useAppDispatch();
  const { rows, next } = useAppSelector(selectRows(name));
  const isHeld = useAppSelector(({ challenges }) => !!challenges.lists[name]);
  const paging = usePagedLoad(next, (offset) => dispatch(load(offset)), name, renew && (() => dispatch(renew())));
  useReturn(paging.onReturn);
  return { ...paging, isHeld, data: rows };
}
