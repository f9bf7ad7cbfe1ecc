import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { triggerImports } from '@/store/me/imports/actions';
import { useLoad } from '@/ui/lists/useLoad';
import { useToday } from '@/ui/useNow';
import { loadOverviewLists } from '../overviewLoads';

/** What Fendra's my-training screen does for its tabs, whose overview loads nothing on its own. */
export function FendraServices() {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();

  useEffect(() => {
    if (focused) void dispatch(triggerImports());
  }, [focused, dispatch]);
  // What was to come yesterday no longer is.
  useLoad(() => dispatch(loadOverviewLists()), useToday());
  useEffect(() => void dispatch(loadNumberOfUnreadNotifications()), [dispatch]);

  return null;
}
