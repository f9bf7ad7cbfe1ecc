import { useEffect } from 'react';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { onAppStateChange } from '@/platform/appState';
import { loadFendraUser } from '@/store/fendraPersistent/actions';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Keeps Fendra's member record current. Without it nobody counts as active, and so nobody can boost or comment. */
export function useChainMembership(): void {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) =>
    isWL(FENDRA) && state.auth.isLoggedIn ? selectUser(state).external_connections?.fendra?.external_id : undefined,
  );

  useEffect(() => {
    if (!memberId) return;
    void dispatch(loadFendraUser());
    return onAppStateChange((state) => state === 'active' && dispatch(loadFendraUser()));
  }, [dispatch, memberId]);
}
