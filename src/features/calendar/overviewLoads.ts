/*
 * Loads the lists of an overview and tells whether its loads are still running.
 * `loadOverviewLists` starts every list from offset 0, and the two `loadMore` thunks go on from
 * the next offset kept in the `home` state. Until such an offset is there, they do nothing.
 */
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { isBusy } from '@/store/busy';
import { campaignChallenge, getActiveChallenges } from '@/store/challenges/overview';
import {
  latestActivitiesLoading,
  loadPlannedActivities,
  loadRecentActivities,
  loadUpcomingActivities,
  upcomingActivitiesLoading,
} from '@/store/diary/lists';
import { coachesLoading } from '@/store/inbox/actions';
import type { RootState, SyncThunk, Thunk } from '@/store/types';
import { userLoading } from '@/store/user/actions';
import { hubLoading, hubPageLoading, loadPrograms } from '@/store/workouts/hub/actions';

/** Reloads the lists of an overview, side by side. Ends when all have answered, or failed. */
export const loadOverviewLists =
  (recent: Parameters<typeof loadRecentActivities>[0] = {}): Thunk<unknown> =>
  (dispatch) =>
    Promise.all([
      dispatch(loadRecentActivities(recent)),
      dispatch(loadPlannedActivities(0)),
      dispatch(loadPrograms(0)),
      dispatch(loadUpcomingActivities(0)),
      dispatch(getActiveChallenges(0, true)),
      isWL(PELNO) && dispatch(campaignChallenge()),
    ]);

export const isOverviewBusy = (state: RootState): boolean =>
  isBusy(state, hubLoading, userLoading, latestActivitiesLoading, upcomingActivitiesLoading, coachesLoading);

/**
 * With 20 of 45 programs held and a next offset of 20, this asks from 20 on. It stops once the
 * count is reached, and the busy check keeps a second call from asking for the same page while the
 * first is under way.
 */
export const loadMorePrograms = (): SyncThunk => (dispatch, getState) => {
  const { programs, programCount, programsNextOffset } = getState().home;
  if (programsNextOffset && programCount > programs.length && !isBusy(getState(), hubPageLoading.programs)) {
    void dispatch(loadPrograms(programsNextOffset));
  }
};

export const loadMoreUpcoming = (): SyncThunk => (dispatch, getState) => {
  const { upcomingActivitiesNextOffset: offset } = getState().home;
  // An offset of 0 counts as no further page, so this cannot start the list over.
  if (offset) void dispatch(loadUpcomingActivities(offset));
};
