import { useEffect } from 'react';
import { hasChainBookings } from '@/config/hasChainBookings';
import { onAppStateChange } from '@/platform/appState';
import { loadFendraUser } from '@/store/gym/actions';
import { selectChainNumber } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Keeps the chain's member record current. Without it nobody of Fendra counts as active, and so can boost or comment. */
export function useChainMembership(): void {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => (hasChainBookings ? selectChainNumber(state) : undefined));

  useEffect(() => {
    if (!memberId) return;
    void dispatch(loadFendraUser());
    return onAppStateChange((state) => state === 'active' && dispatch(loadFendraUser()));
  }, [dispatch, memberId]);
}
