import type { Day } from '@/lib/days';
import { diaryOverview, notationsForDate } from '../calendar/calendar';
import type { SyncThunk } from '../types';
import { loadPrograms } from '../workouts/hub/actions';
import { loadLatestActivities, loadRecentActivities, loadUpcomingActivities } from './lists';

/** Reloads what shows the diary, after any change to it. Without a date, the day that is selected is reloaded. */
export const updateNotations =
  (date?: Day | null, reloadPrograms = false): SyncThunk =>
  (dispatch, getState) => {
    const { recentQuery, latestActivities } = getState().home;
    void dispatch(notationsForDate(date));
    void dispatch(diaryOverview());
    void dispatch(loadUpcomingActivities(0));
    if (recentQuery) void dispatch(loadRecentActivities(recentQuery));
    if (latestActivities.length > 0) void dispatch(loadLatestActivities());
    if (reloadPrograms) void dispatch(loadPrograms(0));
  };
