import { notBuilt } from '@/lib/notBuilt';
import { isBusy } from '@/store/busy';
import {
  latestActivitiesLoading,
  loadPlannedActivities,
  loadRecentActivities,
  loadUpcomingActivities,
  upcomingActivitiesLoading,
} from '@/store/home/diary/lists';
import { hubLoading, hubPageLoading, loadPrograms } from '@/store/home/hub/actions';
import { coachesLoading } from '@/store/home/inbox/actions';
import { userLoading } from '@/store/home/user/actions';
import type { RootState, SyncThunk } from '@/store/types';

const getActiveChallenges = notBuilt('getActiveChallenges');

/** Reloads the lists of an overview, side by side. */
export const loadOverviewLists =
  (recent: Parameters<typeof loadRecentActivities>[0] = {}): SyncThunk =>
  (dispatch) => {
    void dispatch(loadRecentActivities(recent));
    void dispatch(loadPlannedActivities(0));
    void dispatch(loadPrograms(0));
    void dispatch(loadUpcomingActivities(0));
    getActiveChallenges(0, true);
  };

export const isOverviewBusy = (state: RootState): boolean =>
  isBusy(state, hubLoading, userLoading, latestActivitiesLoading, upcomingActivitiesLoading, coachesLoading);

export const loadMorePrograms = (): SyncThunk => (dispatch, getState) => {
  const { programs, programCount, programsNextOffset } = getState().home;
  if (programsNextOffset && programCount > programs.length && !isBusy(getState(), hubPageLoading.programs)) {
    void dispatch(loadPrograms(programsNextOffset));
  }
};

export const loadMoreUpcoming = (): SyncThunk => (dispatch, getState) => {
  const { upcomingActivitiesNextOffset: offset } = getState().home;
  if (offset) void dispatch(loadUpcomingActivities(offset));
};
