/*
 * Loads figures over time, one series for each kind of statistic, plus the gym visits.
 * `seriesLoader` binds a key of the slice to the kind that the service is asked for, and the
 * exported functions add period, dates and span. The reply then goes to the reducer under the same
 * name, period and span.
 */
import type { Period, SeriesKind, Span } from '@/api/statistics/records';
import { type End, StatisticsService } from '@/api/statistics/StatisticsService';
import type { Day } from '@/lib/days';
import { load } from '../../work';
import { FENDRA_CLASSES_OVER_TIME_LOADED, SERIES_LOADED } from './reducer';
import type { SeriesName } from './state';

/**
 * `span` is not sent; it only decides where the reply is stored. Without a `start` the request has
 * no dates, and `end` is ignored. Loads that differ only in their dates share one place.
 */
const seriesLoader = (name: SeriesName, kind: SeriesKind) => (period: Period, start?: End, end?: End, span?: Span) =>
  load({
    place: [name, period, span],
    request: start
      ? StatisticsService.getStatsPerTimeWithDate(kind, period, start, end)
      : StatisticsService.getStatsPerTime(kind, period),
    loaded: (series) => SERIES_LOADED({ name, period, span, series }),
  });

export const getExerciseMinutesOverTimeWithStartDate = seriesLoader('exerciseMinutesOverTime', 'minutes');
export const getStepsOverTimeWithStartDate = seriesLoader('stepsOverTime', 'steps');
/** @public For the statistics pages. */
export const getLiftedWeightOverTime = seriesLoader('liftedWeightOverTime', 'liftedweight');
export const getWorkoutsOverTime = seriesLoader('workoutsOverTime', 'workouts');
/** @public For the statistics pages. */
export const getDistanceOverTime = seriesLoader('distanceOverTime', 'distance');

/** @public For the statistics pages. */
export const getExerciseMinutesOverTime = (period: Period) => getExerciseMinutesOverTimeWithStartDate(period);
/**
 * Passes no span, so the reply lands under `NO_SPAN` and leaves the series loaded for a span
 * alone.
 */
export const getStepsOverTime = (period: Period) => getStepsOverTimeWithStartDate(period);

/**
 * The span sets the step of the request: days for '14d', weeks for any other. `period` only picks
 * the bucket. The place names neither, because the state holds one period at a time.
 */
export const getFendraClassesOverTime = (period: Period, start: Day, end: Day, span: Span) =>
  load({
    place: ['fendraClassesOverTime'],
    request: StatisticsService.getStats(start, end, span === '14d' ? 'day' : 'week'),
    // A reply without visits gives no action.
    loaded: ({ fendra_classes: visits }) => visits && FENDRA_CLASSES_OVER_TIME_LOADED({ period, span, visits }),
  });
