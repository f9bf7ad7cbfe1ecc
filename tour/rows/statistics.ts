/*
 * Lists the rows for the statistics overview, the detail screen of each statistic, tests, recent
 * activities and measurements. Overview rows spread a shared route with its params, while detail
 * rows come from a helper that turns a key, a title and a few options into a row. Two rows prepare
 * the store first: one changes the member's units, the other loads tests and picks one of them.
 */
import type { Span } from '@/api/statistics/records';
import type { EditionId } from '@/config/editions';
import type { StatisticKey } from '@/resources/__base/config';
import type { TourRow, TourStore, Visitor } from '../types';

/**
 * Spread first in each overview row, so anything the row writes itself, such as `params`, replaces
 * the shared value.
 */
const overview = { route: 'trainingStart', params: { screen: 'Statistics' } } as const;

/**
 * As this function takes the place of the shared params in its row, it has to return them itself;
 * otherwise the 'Statistics' screen would no longer be named. The update is awaited so that it has
 * settled before then.
 */
async function inStonesAndMiles({ dispatch }: TourStore) {
  const { updateUserPreferences } = await import('@/store/user/account');
  await dispatch(updateUserPreferences({ unit_weight: 'stones', unit_distance: 'miles' }));
  return overview.params;
}

/**
 * The tests are read from the state only after the load has been awaited. It takes the first one
 * in the order the store holds them, and an empty list ends in the error.
 */
async function latestTest({ dispatch, getState }: TourStore) {
  const { loadTests } = await import('@/store/diary/lists');
  await dispatch(loadTests());
  const [test] = getState().home.tests;
  if (!test) throw new Error('The demo member has no test');
  return { test };
}

/**
 * `screen` is split off into the params, while `edition` and `who` are spread last so that they
 * win over the default. For example, 'distance' with { edition: 'ostavo', screen: '6m' } gives the
 * name 'statistic-distance', edition 'ostavo' and params { title: 'Distance', key: 'distance',
 * screen: '6m' }. With no options, `screen` is undefined and the edition stays 'pelno'.
 */
const detail = (
  name: string,
  key: StatisticKey,
  title: string,
  shows: string,
  { screen, ...more }: { edition?: EditionId; who?: Visitor; screen?: Span } = {},
): TourRow => ({
  name: `statistic-${name}`,
  edition: 'pelno',
  route: 'statisticDetailsScene',
  params: { title, key, screen },
  shows,
  ...more,
});

export const statistics: TourRow[] = [
  { ...overview, name: 'statistics', edition: 'pelno', shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-empty', edition: 'pelno', who: 'new', shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-morvanta', edition: 'morvanta', shows: 'Top 3 learning activities' },
  { ...overview, name: 'statistics-torvane', edition: 'torvane', shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-ostavo', edition: 'ostavo', params: inStonesAndMiles, shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-kelstad', edition: 'kelstad', shows: 'Check-ins' },
  { ...overview, name: 'statistics-fendra', edition: 'fendra', shows: 'Check-ins' },
  { name: 'statistics-settings', edition: 'torvane', route: 'statistics_settings', shows: 'Hidden' },
  detail('minutes', 'minutes_trained', 'Minutes trained', 'Top 3 activities'),
  detail('minutes-year', 'minutes_trained', 'Minutes trained', 'Average per week', { screen: '12m' }),
  detail('workouts', 'workouts', 'Workouts', 'Total workouts', { screen: '3m' }),
  detail('distance', 'distance', 'Distance', 'Total distance', { edition: 'ostavo', screen: '6m' }),
  detail('steps', 'steps', 'Steps', 'Total steps'),
  detail('steps-empty', 'steps', 'Steps', 'Nothing logged', { who: 'new' }),
  detail('weight-lifted', 'weight_lifted', 'Weight lifted', 'Best day'),
  detail('check-ins', 'check_ins', 'Check-ins', 'PT-workouts', { edition: 'fendra' }),
  detail('weight', 'weight', 'Weight', 'History'),
  detail('weight-custom', 'weight', 'Weight', 'From', { screen: 'custom' }),
  detail('form', 'form', 'Form', 'Custom', { edition: 'fendra', screen: '1m' }),
  detail('form-empty', 'form', 'Form', 'Nothing logged', { who: 'new' }),
  detail('activities', 'top_activities', 'Top activities', 'Strength training', { edition: 'fendra', screen: '3m' }),
  detail('learning', 'top_learning_activities', 'Top learning activities', 'Reading', {
    edition: 'torvane',
    screen: '3m',
  }),
  detail('measurements', 'measurements', 'Measurements', 'Waist'),
  detail('measurements-empty', 'measurements', 'Measurements', 'Add measurement', { who: 'new' }),
  detail('tests', 'tests', 'Test', 'Fitness check'),
  { name: 'test-values', edition: 'pelno', route: 'testValues', params: latestTest, shows: 'Push-ups' },
  { name: 'recent-activities', edition: 'pelno', route: 'recentActivitiesScene', shows: 'Morning run' },
  {
    name: 'recent-activities-empty',
    edition: 'pelno',
    who: 'new',
    route: 'recentActivitiesScene',
    shows: 'You have not logged',
  },
  {
    name: 'measurement-period',
    edition: 'pelno',
    route: 'measurementDetailed',
    params: { title: 'Waist' },
    shows: 'Last 3 months',
  },
];
