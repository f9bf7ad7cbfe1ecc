import { DiaryService } from '@/api/diary/DiaryService';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { DiaryDay } from '@/api/diary/records';
import { pause } from '@/api/session';
import { type Day, today } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { openNotation } from '@/navigation/openNotation';
import { busyFlag, hasFailed, isBusy } from '../busy';
import { withRetries } from '../retries';
import type { RootState, Thunk } from '../types';
import { load, whileBusy } from '../work';
import { calendarDates, monthSpan, type Span, spanOf } from './calendarDates';
import { inDayOrder } from './dayOrder';
import {
  CALENDAR_MONTHS_SHOWN,
  CALENDAR_NOTATIONS_LOADED,
  DIARY_OVERVIEW_LOADED,
  heldDays,
  SELECT_CALENDAR_DATE,
  SHOULD_SET_CURRENT_DATE,
  UPDATE_CALENDAR,
} from './reducer';

const RETRIES = 3;
const RETRY_PAUSE_MS = 1000;
const DAYS_AHEAD = 30;

const hasContent = (day: DiaryDay = {}) => Boolean(day.notations || day.planned || day.performed || day.missed);

/** The day that is chosen in the activity log. Nothing on a new day, which starts with today. */
export const selectChosenDay = (
  { training: { selectedDate, selectedOn } }: RootState,
  now: Day = today(),
): Day | undefined => (selectedOn === now ? selectedDate : undefined);

export const notationsLoading = (day: Day | undefined) => busyFlag(`notationsLoading ${day}`);
export const diaryOverviewLoading = busyFlag('diaryOverviewLoading');

const loadDay = (date: Day) =>
  load({
    request: GetActivitiesService.loadForDate(date),
    loaded: (page) => CALENDAR_NOTATIONS_LOADED({ date, calendarNotations: inDayOrder(page.diarynotations) }),
  });

/** Loads a day's entries, by default the selected day's. Tells whether they arrived. */
export const notationsForDate =
  (day?: Day | null): Thunk<boolean> =>
  async (dispatch, getState) => {
    const date = day || selectChosenDay(getState());
    return !!date && !!(await dispatch(whileBusy(notationsLoading(date), withRetries(loadDay(date)))));
  };

export const reloadSelectedDay = (): Thunk => async (dispatch, getState) => {
  const { diary, calendarNotations } = getState().training;
  const date = selectChosenDay(getState());
  // Without its counts, a day must not pass for empty.
  const countsAreMissing = hasFailed(getState(), diaryOverviewLoading) || isBusy(getState(), diaryOverviewLoading);
  const mayHoldEntries = countsAreMissing || hasContent(diary[date ?? '']);
  // A day that has been emptied elsewhere would otherwise show its old entries for good.
  if (date && (mayHoldEntries || calendarNotations[date]?.length)) await dispatch(notationsForDate(date));
};

export const selectCalendarDate =
  (date: Day): Thunk =>
  (dispatch) => {
    dispatch(SELECT_CALENDAR_DATE({ selectedDate: date, selectedOn: today() }));
    return dispatch(reloadSelectedDay());
  };

/** Chooses today, unless the member has chosen a day since it began. */
export const startDay = (): Thunk => async (dispatch, getState) => {
  if (!selectChosenDay(getState())) await dispatch(selectCalendarDate(today()));
};

/** For a day that was chosen before its counts were asked for, and so passed for empty. */
const fillSelectedDay = (): Thunk => async (dispatch, getState) => {
  if (!getState().training.calendarNotations[selectChosenDay(getState()) ?? '']) await dispatch(reloadSelectedDay());
};

/** Loads the counts of a span of days. The member may open other months meanwhile, whose counts stay. */
const loadCounts =
  ([first, last]: Span): Thunk<unknown> =>
  (dispatch, getState) =>
    dispatch(
      load({
        busy: diaryOverviewLoading,
        request: DiaryService.loadDiary(first, last),
        loaded({ days }) {
          const { training } = getState();
          const others = Object.entries(training.diary).filter(([day]) => day < first || day > last);
          const all = [...others, ...Object.entries(days)].sort(([a], [b]) => (a < b ? -1 : 1));
          return DIARY_OVERVIEW_LOADED({ diary: Object.fromEntries(all) });
        },
      }),
    );

/** Loads the counts of all the dates. It ends after the first try; the retries go on by themselves. */
export const diaryOverview =
  (attempt = 0): Thunk =>
  async (dispatch, getState) => {
    const days = heldDays(getState().training);
    if (!days) return;
    const counts = await dispatch(loadCounts(days));
    if (!counts && attempt < RETRIES) void pause(RETRY_PAUSE_MS).then(() => dispatch(diaryOverview(attempt + 1)));
    // The day was selected while its counts were missing, and so passed for empty.
    if (counts && attempt > 0) await dispatch(reloadSelectedDay());
  };

/** Loads the counts of the three months around a day, and keeps those of all other days. */
export const diaryOverviewForMonths = (date: Day | Date) => loadCounts(monthSpan(date, 1));

/** Builds the day strip anew when it is from another day, and selects today. */
export const updateCalendar =
  (force = false, daysPast = 30): Thunk =>
  async (dispatch, getState) => {
    const { dates, todayIndex = 0 } = getState().training;
    if (!force && dates[todayIndex]?.key === today()) return;
    dispatch(UPDATE_CALENDAR(calendarDates(daysPast, DAYS_AHEAD)));
    // Before the wait, in which the member may well choose another.
    dispatch(SELECT_CALENDAR_DATE({ selectedDate: today(), selectedOn: today() }));
    await dispatch(diaryOverview());
    await dispatch(reloadSelectedDay());
  };

export const initFullCalendar =
  (date: Day | Date): Thunk =>
  async (dispatch) => {
    dispatch(CALENDAR_MONTHS_SHOWN({ months: monthSpan(date, 2) }));
    await dispatch(diaryOverview());
    await dispatch(reloadSelectedDay());
  };

/** Adds the three months around a day to those that are held, or with `replace` keeps only them. */
export const updateFullCalendar =
  (date: Day | Date, replace = false): Thunk =>
  async (dispatch, getState) => {
    const shown = monthSpan(date, 1);
    const held = (!replace && getState().training.months) || shown;
    dispatch(CALENDAR_MONTHS_SHOWN({ months: spanOf([...held, ...shown]) ?? shown }));
    await dispatch(diaryOverviewForMonths(date));
    await dispatch(fillSelectedDay());
  };

/** Opens the entry of a day that has this id. When there is none, or the member has moved on, nothing happens. */
export const getNotationForDate =
  ({ date, notation_type, id }: { date: Day; notation_type?: string; id: number | string }): Thunk =>
  async (dispatch) => {
    const { isOnTop } = pageOnTop();
    const page = await dispatch(load({ request: GetActivitiesService.loadForDate(date, notation_type) }));
    const notation = page?.diarynotations.find(({ data }) => data.id === Number(id));
    if (notation && isOnTop()) openNotation(notation);
  };

export const shouldSetCurrentDate = () => SHOULD_SET_CURRENT_DATE();
