/*
 * Builds the read requests behind the statistics: shares by activity, bars over time, health,
 * weight, feelings and test values. Three helpers hold what similar requests have in common, and
 * the methods differ mainly in the days and the request type they hand over. Every reply is tied
 * to a shape from the records.
 */
import { addDays, type Day, today } from '@/lib/days';
import { type Fields, type Path, path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import {
  type ActivityShare,
  activityShareShape,
  type FeelingPage,
  feelingPageShape,
  type HealthStats,
  healthStatsShape,
  type Period,
  type Series,
  type SeriesKind,
  type StatHistory,
  seriesShape,
  statHistoryShape,
  type TrainingStats,
  trainingStatsShape,
  type WeightStats,
  weightStatsShape,
} from './records';

/**
 * Works in two steps: the first call fixes type, path and mode while the module loads, and the
 * function it returns takes the days. The mode settles the unit of each `value`: seconds for
 * 'time', kilometres for 'distance', a count for 'workouts'.
 */
const byActivity =
  (type: string, at: Path, mode: 'time' | 'distance' | 'workouts') => (start_date: Day, end_date: Day) =>
    request<{ activities: ActivityShare[] }>(type, 'get', at, {
      params: { mode, start_date, end_date },
      shape: { activities: listOf(activityShareShape) },
    });

const weight = (type: string, params: Fields) =>
  request<WeightStats>(type, 'get', path`v3/statistic/weight`, { params, shape: weightStatsShape });

/**
 * `types` comes after the spread, so no caller can replace it; `feelingPageShape` relies on
 * entries whose `data` is a dated number.
 */
const feelings = (params: Fields) =>
  request<FeelingPage>('GET_DAILY_FORM_FOR_DATE', 'get', path`v7/diarynotation`, {
    params: { ...params, types: 'feeling' },
    shape: feelingPageShape,
  });

/**
 * Both paths must stand above the service, which reads them as soon as the module loads.
 */
const EXERCISE = path`v3/statistic/activities`;
const LEARNING = path`v3/statistic/torvaneapp/activities`;

export const StatisticsService = {
  getExerciseMinutes: byActivity('GET_EXERCISE_MINUTES', EXERCISE, 'time'),
  getExerciseKilometers: byActivity('GET_EXERCISE_KILOMETERS', EXERCISE, 'distance'),
  getExerciseWorkouts: byActivity('GET_EXERCISE_WORKOUTS', EXERCISE, 'workouts'),
  getCenterWorkouts: byActivity('GET_CENTER_WORKOUTS', path`v3/statistic/fendra/classes`, 'workouts'),
  getLearningExerciseMinutes: byActivity('GET_EXERCISE_MINUTES', LEARNING, 'time'),
  getLearningExerciseWorkouts: byActivity('GET_LEARNING_EXERCISE_WORKOUTS', LEARNING, 'workouts'),

  getStats: (start_date: Day, end_date: Day, period?: Period) =>
    request<TrainingStats>('GET_TRAINING_STATS', 'get', path`v3/statistic/training`, {
      params: { start_date, end_date, period },
      shape: trainingStatsShape,
    }),

  getHealthStats: () =>
    request<HealthStats>('GET_HEALTH_STATS', 'get', path`v3/statistic/health`, { shape: healthStatsShape }),

  // Kind and period are parts of the path: 'minutes' and 'week' give
  // `v3/statistic/minutes/periods/week`.
  getStatsPerTime: (kind: SeriesKind, period: Period, start_date?: Day, end_date?: Day) =>
    request<Series>('GET_STATS_PER_TIME', 'get', path`v3/statistic/${kind}/periods/${period}`, {
      params: { start_date, end_date },
      shape: seriesShape,
    }),

  getWeight: (min_date: Day, max_date: Day) => weight('GET_WEIGHT', { min_date, max_date }),

  // Reaches back 56 days, or eight weeks: a `max_date` of 26 February starts at 1 January. The
  // default day is worked out anew on each call.
  getWeightStats: (max_date = today()) => weight('GET_WEIGHT_STATS', { min_date: addDays(max_date, -56), max_date }),

  // Has no lower bound, so even an old weighing counts. It shares its type with `getWeight`, so
  // the type alone doesn't tell the two apart.
  getLastWeightMeasurement: (max_date: Day) => weight('GET_WEIGHT', { max_date }),

  // Asks for at most 1000 entries, oldest first; a longer stretch needs another call with an
  // offset. An offset of 0 is passed as undefined.
  getForm: (min_date: Day, max_date: Day, offset = 0) =>
    feelings({ min_date, max_date, sort: 'asc', limit: 1000, offset: offset || undefined }),

  // Sets neither order nor limit, and leaves both to the service.
  getLastForm: (max_date: Day) => feelings({ max_date }),

  // Values may be numbers or text, and the shape only asks that they are present, so a chart has
  // to convert them itself.
  getStatHistory: (value_ids: readonly number[], start_date: Day, end_date: Day) =>
    request<StatHistory[]>('GET_STAT_HISTORY', 'get', path`v3/statistic/testvalue`, {
      params: { value_ids, start_date, end_date },
      shape: listOf(statHistoryShape),
    }),
};
