import { PELNO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { isBusy } from '@/store/busy';
import { campaignChallenge, getActiveChallenges } from '@/store/challenges/overview';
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

/** Reloads the lists of an overview, side by side. */
export const loadOverviewLists =
  (recent: Parameters<typeof loadRecentActivities>[0] = {}): SyncThunk =>
  (dispatch) => {
    void dispatch(loadRecentActivities(recent));
    void dispatch(loadPlannedActivities(0));
    void dispatch(loadPrograms(0));
    void dispatch(loadUpcomingActivities(0));
    void dispatch(getActiveChallenges(0, true));
    if (isWL(PELNO)) void dispatch(campaignChallenge());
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
