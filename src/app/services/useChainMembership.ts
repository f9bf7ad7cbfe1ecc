import { hasChainBookings } from '@/config/hasChainBookings';
import { loadFendraUser } from '@/store/gym/actions';
import { selectChainNumber } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** Keeps the chain's member record current, which tells whether its member is an active one, and of which gym. */
export function useChainMembership(): void {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => (hasChainBookings ? selectChainNumber(state) : undefined));
  const { onRefresh } = useLoad(memberId ? () => dispatch(loadFendraUser()) : null, memberId);
  useReturn(onRefresh);
}
