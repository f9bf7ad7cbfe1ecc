import { notBuilt } from '@/lib/notBuilt';
import { loadPlannedActivities, loadRecentActivities, loadUpcomingActivities } from '@/store/home/diary/lists';
import { loadPrograms } from '@/store/home/hub/actions';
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

export const isOverviewBusy = ({ home }: RootState): boolean =>
  home.hubLoading ||
  home.userLoading ||
  home.latestActivitiesLoading ||
  home.upcomingActivitiesLoading ||
  home.coachesLoading;

export const loadMorePrograms = (): SyncThunk => (dispatch, getState) => {
  const { programs, programCount, programsNextOffset, hubProgramsLoading } = getState().home;
  if (programsNextOffset && programCount > programs.length && !hubProgramsLoading) {
    void dispatch(loadPrograms(programsNextOffset));
  }
};

export const loadMoreUpcoming = (): SyncThunk => (dispatch, getState) => {
  const { upcomingActivitiesNextOffset: offset, upcomingActivitiesLoading } = getState().home;
  if (offset && !upcomingActivitiesLoading) void dispatch(loadUpcomingActivities(offset));
};
