import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { triggerImports } from '@/store/home/imports/actions';
import { loadNumberOfUnreadNotifications } from '@/store/home/inbox/actions';
import { useAppDispatch } from '@/store/hooks';
import { loadOverviewLists } from '../overviewLoads';

/** What Fendra's my-training screen does for its tabs, whose overview loads nothing on its own. */
export function FendraServices() {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();

  useEffect(() => {
    if (focused) void dispatch(triggerImports());
  }, [focused, dispatch]);
  useEffect(() => {
    void dispatch(loadOverviewLists());
    void dispatch(loadNumberOfUnreadNotifications());
  }, [dispatch]);

  return null;
}
