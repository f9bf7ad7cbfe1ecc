import type { OwnedReward } from '@/api/gamification/records';
import { getZezoRewards_nostate } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** A reward that the member has earned, and not yet shown at the gym. */
export function useUnusedReward(): OwnedReward | undefined {
  const dispatch = useAppDispatch();
  const isGamified = useAppSelector((state) => selectUser(state).zezo.gamified);
  const { result, onRefresh } = useLoad(isGamified ? () => dispatch(getZezoRewards_nostate()) : null, isGamified);
  useReturn(onRefresh);
  return result?.find(({ zezo_shop_item }) => !zezo_shop_item.is_used);
}
