import { challengeTeams, rowsOf, selectRows } from '@/store/challenges/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** The leading teams of a challenge, as many as come at once, for what shows the place of one of them. */
export function useTeams(challengeId: number) {
  const dispatch = useAppDispatch();
  const { onRefresh } = useLoad(() => dispatch(challengeTeams(challengeId)), challengeId);
  useReturn(onRefresh);
  return useAppSelector(selectRows(rowsOf.teams(challengeId))).rows;
}
