import { selectRows } from '@/store/challenges/lists';
import type { ChallengeList } from '@/store/challenges/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** A list of challenges, teams or participants as properties of a `List`, which has its pages loaded, and the first one again at each return. */
export function useRows<Name extends ChallengeList>(name: Name, load: (offset?: number) => Thunk<unknown>) {
  const dispatch = useAppDispatch();
  const { rows, next } = useAppSelector(selectRows(name));
  const isHeld = useAppSelector(({ challenges }) => !!challenges.lists[name]);
  const paging = usePagedLoad(next, (offset) => dispatch(load(offset)), name);
  useReturn(paging.onReturn);
  return { ...paging, isHeld, data: rows };
}
