import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NotificationManager } from '@/features/groups/parts';
import { triggerImports } from '@/store/home/imports/actions';
import { loadNumberOfUnreadNotifications } from '@/store/home/inbox/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadOverviewLists } from '../overviewLoads';

/** What Fendra's my-training screen does for its tabs, whose overview loads nothing on its own. */
export function FendraServices() {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();
  const isLoggedIn = useAppSelector((state) => state.auth.isLoggedIn);

  useEffect(() => {
    if (focused) void dispatch(triggerImports());
  }, [focused, dispatch]);
  useEffect(() => {
    dispatch(loadOverviewLists());
    void dispatch(loadNumberOfUnreadNotifications());
  }, [dispatch]);

  return isLoggedIn ? <NotificationManager /> : null;
}
