/*
 * Builds the thunks that fetch diary entries and put them in the home state. Paged lists go
 * through `DIARY_PAGE_LOADED`, where the reducer joins a page to what is held by its offset; the
 * others replace their list whole through `DIARY_LIST_LOADED`. `load` runs each request and
 * resolves to the answer, or to nothing after a failure, so callers test the result before using
 * it. The last two thunks store nothing and only return what they fetched.
 */
import { type ActivityQuery, GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord } from '@/api/diary/records';
import { addDays, type Day, today } from '@/lib/days';
import { type BusyFlag, busyFlag } from '../busy';
import type { Offset } from '../paging';
import type { Thunk } from '../types';
import { load } from '../work';
import { CLEAR_ACTIVITIES, DIARY_LIST_LOADED, DIARY_PAGE_LOADED, UPCOMING_ACTIVITIES_ERROR } from './reducer';
import type { PagedList, RecentQuery } from './state';

// A failed load says nothing, keeps what is held, and returns nothing unless told otherwise.

const UPCOMING_DAYS = 6;

export const latestActivitiesLoading = busyFlag('latestActivitiesLoading');
export const plannedActivitiesLoading = busyFlag('plannedActivitiesLoading');
export const upcomingActivitiesLoading = busyFlag('upcomingActivitiesLoading');
export const recentActivitiesLoading = busyFlag('recentActivitiesLoading');

/**
 * The offset is part of the place, so pages of one list at different offsets do not displace each
 * other. `activities` and `missedActivities` are loaded without a busy flag.
 */
const loadPage = (list: PagedList, query: ActivityQuery & { offset: number }, busy?: BusyFlag) =>
  load({
    // An older answer would bring back what has been skipped or deleted since.
    place: [list, query.offset],
    busy,
    request: GetActivitiesService.load(query),
    loaded: (page) => DIARY_PAGE_LOADED({ list, offset: query.offset, page }),
  });

export const loadLatestActivities = () =>
  load({
    busy: latestActivitiesLoading,
    request: GetActivitiesService.loadLatest(),
    loaded: ({ diarynotations }) => DIARY_LIST_LOADED({ latestActivities: diarynotations }),
  });

export const loadTests = () =>
  load({
    request: GetActivitiesService.loadTests(),
    loaded: ({ diarynotations }) => DIARY_LIST_LOADED({ tests: diarynotations }),
  });

/**
 * What a screen needs to go on paging without reading the store itself.
 */
interface ActivitiesPage {
  items: NotationRecord[];
  nextOffset: Offset | undefined;
  hasMore: boolean;
  failed: boolean;
}

/** Returns the page, or after a failure the list that is held. */
export const loadActivities =
  ({ planned = false, offset = 0, limit = 50 } = {}): Thunk<ActivitiesPage> =>
  async (dispatch, getState) => {
    const page = await dispatch(loadPage('activities', { planned, offset, limit }));
    // Read after the request, so a failure returns the list as it is by then. If the very first
    // load fails, that gives no items, `nextOffset` 0, `hasMore` true and `failed` true, and the
    // caller can try again from 0.
    const { activities, activitiesNextOffset } = getState().home;
    const nextOffset = page ? page.next_start : activitiesNextOffset;
    return { items: page?.diarynotations ?? activities, nextOffset, hasMore: nextOffset !== null, failed: !page };
  };

export const clearActivities = () => CLEAR_ACTIVITIES();

export const loadPlannedActivities = (offset = 0) =>
  loadPage('plannedActivities', { planned: true, offset, fromDate: today() }, plannedActivitiesLoading);

/**
 * Ends yesterday, while the planned list starts today, so a plan is never asked for by both.
 */
export const loadMissedActivities = (offset = 0) =>
  loadPage('missedActivities', { planned: true, offset, sort: 'desc', toDate: addDays(today(), -1) });

/**
 * Does not use `loadPage`, because it trims the page before storing it and resets the offset when
 * it fails.
 */
export const loadUpcomingActivities = (offset = 0) =>
  load({
    place: ['upcomingActivities', offset],
    busy: upcomingActivitiesLoading,
    request: GetActivitiesService.load({ planned: true, offset, limit: 10, fromDate: today() }),
    loaded: (page) => {
      // Six days on, with that day included, makes seven: loaded on a Monday, the list runs
      // through Sunday.
      const lastDay = addDays(today(), UPCOMING_DAYS);
      const diarynotations = page.diarynotations.filter(({ data }) => data.date <= lastDay);
      // Only the entries are trimmed. The service's total and next offset are kept, so the count
      // still covers plans beyond the seven days.
      return DIARY_PAGE_LOADED({ list: 'upcomingActivities', offset, page: { ...page, diarynotations } });
    },
    failed: UPCOMING_ACTIVITIES_ERROR,
  });

interface RecentPage {
  items: NotationRecord[];
  next_start: Offset | undefined;
}

export const loadRecentActivities =
  (recentQuery: RecentQuery = {}): Thunk<RecentPage | undefined> =>
  async (dispatch) => {
    // Without a query the three newest entries are loaded, as the sort is fixed to `desc`.
    const { offset, start, end, types, number = 3 } = recentQuery;
    // Stored before the request and whatever its outcome, since `updateNotations` repeats this
    // query to refresh the list and skips it while there is none.
    dispatch(DIARY_LIST_LOADED({ recentQuery }));
    const page = await dispatch(
      load({
        place: ['recentActivities'],
        busy: recentActivitiesLoading,
        request: GetActivitiesService.load({
          offset,
          fromDate: start,
          toDate: end,
          types,
          sort: 'desc',
          limit: number,
        }),
        loaded: ({ diarynotations }) => DIARY_LIST_LOADED({ recentActivities: diarynotations }),
      }),
    );
    return page && { items: page.diarynotations, next_start: page.next_start };
  };

/** For a list that its screen keeps to itself, newest first. */
export const loadWorkoutHistory = (offset: number, limit: number) =>
  load({ request: GetActivitiesService.load({ types: 'workout', sort: 'desc', offset, limit }) });

/** Resolves to the day of the latest entry of a type, and to nothing where there is none. */
export const loadLatestDateActivityByType =
  (types: string): Thunk<Day | undefined> =>
  async (dispatch) => {
    // Takes the first entry of the answer, so the result depends on the service listing the latest
    // first; no sort is asked for. An empty page gives undefined.
    const page = await dispatch(load({ request: GetActivitiesService.load({ types, limit: 10 }) }));
    return page?.diarynotations[0]?.data.date;
  };
