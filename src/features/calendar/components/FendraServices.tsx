import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { triggerImports } from '@/store/me/imports/actions';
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
