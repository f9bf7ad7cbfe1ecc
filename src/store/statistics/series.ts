/*
 * Loads figures over time and files them by name, period and span through SERIES_LOADED.
 * `seriesLoader` pairs a name in the state with the kind that the service is asked for, while
 * class visits have their own loader because they come inside the reply of `getStats`.
 */
import type { Period, SeriesKind, Span } from '@/api/statistics/records';
import { StatisticsService } from '@/api/statistics/StatisticsService';
import type { Day } from '@/lib/days';
import { load } from '../work';
import { SERIES_LOADED } from './reducer';
import type { SeriesName } from './state';

const seriesLoader =
  (name: SeriesName, kind: SeriesKind) => (period: Period, fromDate?: Day, toDate?: Day, span?: Span) =>
    load({
      place: [name, period, span],
      request: StatisticsService.getStatsPerTime(kind, period, fromDate, toDate),
      // An undefined span makes the reducer fall back to NO_SPAN.
      loaded: (series) => SERIES_LOADED({ name, period, span, series: { ...series, fromDate, toDate } }),
    });

export const getExerciseMinutesOverTimeWithStartDate = seriesLoader('exerciseMinutesOverTime', 'minutes');
export const getStepsOverTimeWithStartDate = seriesLoader('stepsOverTime', 'steps');
export const getLiftedWeightOverTime = seriesLoader('liftedWeightOverTime', 'liftedweight');
export const getWorkoutsOverTime = seriesLoader('workoutsOverTime', 'workouts');
export const getDistanceOverTime = seriesLoader('distanceOverTime', 'distance');

/** The service's own choice of days. */
export const getExerciseMinutesOverTime = (period: Period) => getExerciseMinutesOverTimeWithStartDate(period);

/**
 * The span decides how the service counts, by day for '14d' and otherwise by week, while `period`
 * only picks the place in the state. The caller must pass a pair that fits, such as 'week' with
 * '3m'.
 */
export const getFendraClassesOverTime = (period: Period, fromDate: Day, toDate: Day, span: Span) =>
  load({
    place: ['fendraClassesOverTime', period, span],
    request: StatisticsService.getStats(fromDate, toDate, span === '14d' ? 'day' : 'week'),
    loaded: ({ fendra_classes = { total: 0 } }) =>
      SERIES_LOADED({
        name: 'fendraClassesOverTime',
        period,
        span,
        series: { ...fendra_classes, fromDate, toDate },
      }),
  });
