/*
 * Loads the weight and form curves of a span. Each thunk claims its place, asks for the earlier
 * value and the range side by side, and dispatches both as one value unless a later call has
 * claimed the place since. The form's notations come through `loadFeelings`, which calls itself
 * for each further page.
 */
import type { DatedValue, Span } from '@/api/statistics/records';
import { StatisticsService } from '@/api/statistics/StatisticsService';
import type { Day } from '@/lib/days';
import type { Thunk } from '../types';
import { claim, load } from '../work';
import { SPAN_FIGURE_LOADED } from './reducer';

// A curve starts from the last value before its first day, so the two are stored together or not at all. Each action
// tells whether they have come.

export const getStatisticWeight =
  (fromDate: Day, toDate: Day, span: Span): Thunk<boolean> =>
  async (dispatch) => {
    const isNewest = claim(['statisticWeight', span]);
    const [earlier, stats] = await Promise.all([
      dispatch(load({ request: StatisticsService.getLastWeightMeasurement(fromDate) })),
      dispatch(load({ request: StatisticsService.getWeight(fromDate, toDate) })),
    ]);
    if (!earlier || !stats) return false;
    // With no earlier weighing `previous` is undefined and the curve is still stored; only a
    // missing reply stops it.
    const value = { ...stats, previous: earlier.notations?.at(-1), fromDate, toDate };
    if (isNewest()) dispatch(SPAN_FIGURE_LOADED({ name: 'statisticWeight', span, value }));
    return true;
  };

/** All of them, also where they take several pages. */
const loadFeelings =
  (fromDate: Day, toDate: Day, offset = 0): Thunk<DatedValue[] | undefined> =>
  async (dispatch) => {
    const page = await dispatch(load({ request: StatisticsService.getForm(fromDate, toDate, offset) }));
    if (!page) return undefined;
    const feelings = page.diarynotations.map(({ data: { date, value } }) => ({ date, value }));
    // A next page must start further on than this one, or the calls could go on without end: at
    // offset 2, a `next_start` of 2 ends them.
    if (!page.next_start || page.next_start <= offset) return feelings;
    const rest = await dispatch(loadFeelings(fromDate, toDate, page.next_start));
    // One failed page makes the whole result undefined, so the caller never stores a curve with a
    // gap.
    return rest && [...feelings, ...rest];
  };

export const getFormData =
  (fromDate: Day, toDate: Day, span: Span): Thunk<boolean> =>
  async (dispatch) => {
    const isNewest = claim(['statisticForm', span]);
    const [earlier, notations] = await Promise.all([
      dispatch(load({ request: StatisticsService.getLastForm(fromDate) })),
      dispatch(loadFeelings(fromDate, toDate)),
    ]);
    if (!earlier || !notations) return false;
    // The first entry is taken here, where the weight takes the last.
    const last = earlier.diarynotations[0]?.data;
    const value = { notations, previous: last && { date: last.date, value: last.value }, fromDate, toDate };
    if (isNewest()) dispatch(SPAN_FIGURE_LOADED({ name: 'statisticForm', span, value }));
    return true;
  };
