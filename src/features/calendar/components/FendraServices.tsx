import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { hasFailed } from '@/store/busy';
import { favouriteChallengesLoading } from '@/store/challenges/overview';
import { recentActivitiesLoading, upcomingActivitiesLoading } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { triggerImports } from '@/store/me/imports/actions';
import { hubPageLoading } from '@/store/workouts/hub/actions';
import { useLoad } from '@/ui/lists/useLoad';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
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
  const { onRefresh } = useLoad(() => dispatch(loadOverviewLists()), useToday());
  // After a save they are loaded too. Until that has worked, what was performed still passes for planned.
  const areStale = useAppSelector((state) =>
    hasFailed(
      state,
      favouriteChallengesLoading,
      hubPageLoading.programs,
      upcomingActivitiesLoading,
      recentActivitiesLoading,
    ),
  );
  useRetryOnReturn(areStale ? onRefresh : undefined);
  useEffect(() => void dispatch(loadNumberOfUnreadNotifications()), [dispatch]);

  return null;
}
