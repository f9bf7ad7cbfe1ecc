/*
 * Loads the diary's lists of entries into the home state, nearly all through
 * `GetActivitiesService.load` with different filters. Paged lists go through `DIARY_PAGE_LOADED`,
 * which carries the offset along with the page, while the others are filed whole with
 * `DIARY_LIST_LOADED`. Planned and upcoming entries skip a load while one is running. Recent
 * entries and the latest date by type instead let a newer request win over an older one.
 */
import { callApi } from '@/api/callApi';
import { type ActivityQuery, GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord } from '@/api/diary/records';
import { addDays, type Day, today } from '@/lib/days';
import type { Thunk } from '../../types';
import { loader, type Offset } from '../kinds';
import { claim, loadNewest } from '../newest';
import { CLEAR_ACTIVITIES, DIARY_LIST_LOADED, DIARY_PAGE_LOADED, UPCOMING_ACTIVITIES_ERROR } from './reducer';
import type { PagedList } from './state';

// A failed load says nothing, keeps what is held, and returns nothing unless told otherwise.

const UPCOMING_DAYS = 6;

/**
 * The name of the list also yields its flag, so 'missedActivities' uses `missedActivitiesLoading`.
 * The offset is required because it is filed with the page.
 */
const loadPage = (list: PagedList, query: ActivityQuery & { offset: number }) =>
  loader({
    busy: `${list}Loading`,
    request: GetActivitiesService.load(query),
    loaded: ({ result }) => DIARY_PAGE_LOADED({ list, offset: query.offset, page: result }),
  });

/**
 * Drops a call made while the list's flag is on, and then gives undefined, just as a failed load
 * does. The flag is read at dispatch, not when the thunk is built.
 */
const unlessLoading =
  <Result>(list: PagedList, load: Thunk<Result>): Thunk<Result | undefined> =>
  async (dispatch, getState) =>
    getState().home[`${list}Loading`] ? undefined : dispatch(load);

export const loadLatestActivities = () =>
  loader({
    busy: 'latestActivitiesLoading',
    request: GetActivitiesService.loadLatest(),
    loaded: ({ result }) => DIARY_LIST_LOADED({ latestActivities: result.diarynotations }),
  });

export const loadTests = () =>
  loader({
    busy: 'testsLoading',
    request: GetActivitiesService.loadTests(),
    loaded: ({ result }) => DIARY_LIST_LOADED({ tests: result.diarynotations }),
  });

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
    // Undefined after a failure, which the lines below turn into the held list and `failed: true`.
    const page = (await dispatch(loadPage('activities', { planned, offset, limit })))?.result;
    const { activities, activitiesNextOffset } = getState().home;
    // Null marks the end of the list. After a failure the held offset is used, so with 50 held
    // there `hasMore` stays true and the caller can try again.
    const nextOffset = page ? page.next_start : activitiesNextOffset;
    return { items: page?.diarynotations ?? activities, nextOffset, hasMore: nextOffset !== null, failed: !page };
  };

export const clearActivities = () => CLEAR_ACTIVITIES();

export const loadPlannedActivities = (offset = 0) =>
  unlessLoading('plannedActivities', loadPage('plannedActivities', { planned: true, offset, fromDate: today() }));

/**
 * Ends yesterday, since an entry planned for today can still be performed.
 */
export const loadMissedActivities = (offset = 0) =>
  loadPage('missedActivities', { planned: true, offset, sort: 'desc', toDate: addDays(today(), -1) });

export const loadUpcomingActivities = (offset = 0) =>
  unlessLoading(
    'upcomingActivities',
    loader({
      busy: 'upcomingActivitiesLoading',
      request: GetActivitiesService.load({ planned: true, offset, limit: 10, fromDate: today() }),
      loaded: ({ result }) => {
        // Both ends count, so this covers seven days: on 1 March the last day is 7 March. Later
        // entries are cut here, while the rest of the page, `next_start` included, is passed on as
        // it came.
        const lastDay = addDays(today(), UPCOMING_DAYS);
        const diarynotations = result.diarynotations.filter(({ data }) => data.date <= lastDay);
        return DIARY_PAGE_LOADED({ list: 'upcomingActivities', offset, page: { ...result, diarynotations } });
      },
      failed: UPCOMING_ACTIVITIES_ERROR,
    }),
  );

interface RecentQuery {
  offset?: number;
  start?: Day;
  end?: Day;
  types?: string;
  number?: number;
}

interface RecentPage {
  items: NotationRecord[];
  next_start: Offset | undefined;
}

/**
 * Without arguments this asks for three entries in descending order.
 */
export const loadRecentActivities =
  ({ offset, start, end, types, number = 3 }: RecentQuery = {}): Thunk<RecentPage | undefined> =>
  async (dispatch) => {
    const page = await dispatch(
      loadNewest({
        place: ['recentActivities'],
        busy: 'recentActivitiesLoading',
        request: GetActivitiesService.load({
          offset,
          fromDate: start,
          toDate: end,
          types,
          sort: 'desc',
          limit: number,
        }),
        // `loadNewest` hands over the unwrapped result, whereas `loader` hands over the payload
        // around it.
        loaded: ({ diarynotations }) => DIARY_LIST_LOADED({ recentActivities: diarynotations }),
      }),
    );
    return page && { items: page.diarynotations, next_start: page.next_start };
  };

/** The date is emptied when there is no such entry, and after a failure. */
export const loadLatestDateActivityByType =
  (types: string): Thunk =>
  async (dispatch) => {
    // Claimed before the request goes out and checked after the reply, so that a slow reply for
    // one type cannot overwrite the date of a type asked for later.
    const isNewest = claim(['latestDateOfActivityByType']);
    const { error, payload } = await callApi(dispatch, GetActivitiesService.load({ types, limit: 10 }));
    // An empty list has no first entry, which gives undefined here and is filed as null below.
    const date = error ? undefined : payload.result.diarynotations[0]?.data.date;
    if (isNewest()) dispatch(DIARY_LIST_LOADED({ latestDateOfActivityByType: date ?? null }));
  };

/** @public For a statistics page that has no type of entry. */
export const resetLatestDateActivityByType = () => DIARY_LIST_LOADED({ latestDateOfActivityByType: null });
