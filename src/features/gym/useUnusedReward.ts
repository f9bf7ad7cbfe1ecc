/*
 * Asks the store to load the rewards of a gamified member, and returns the unused one once
 * `useArrival` lets it through. `useReturn` gets the same refresh as the load.
 */
import { getZezoRewards_nostate } from '@/store/gamification/actions';
import type { UnusedReward } from '@/store/gamification/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useArrival } from '@/ui/layout/useArrival';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** A reward that the member has earned, and not yet shown at the gym. */
export function useUnusedReward(): UnusedReward | null {
  const dispatch = useAppDispatch();
  const isGamified = useAppSelector((state) => selectUser(state).zezo.gamified);
  const reward = useAppSelector((state) => state.home.unusedReward);
  // Without gamification the loader is null, so this hook does not dispatch
  // `getZezoRewards_nostate`.
  const { onRefresh } = useLoad(isGamified ? () => dispatch(getZezoRewards_nostate()) : null, isGamified);
  useReturn(onRefresh);
  return useArrival(!!isGamified && !!reward) ? reward : null;
}
