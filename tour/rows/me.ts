/*
 * Lists the tour rows for a member's own pages: measurements, statistics, health results, body
 * scans and connections to other services. Where fixed params are not enough, a helper reads the
 * item from the store, after loading it if needed, and returns it as params. These lookups throw
 * when the demo member lacks the wanted item, which tells missing demo data apart from a broken
 * screen.
 */
import type { InBodyScanRecord } from '@/api/diary/inBodyRecords';
import type { ConnectionItem } from '@/features/me/connections';
import { demoEntryIds as ids } from '../../sandbox/diary/demoIds';
import type { TourRow, TourStore } from '../types';

/**
 * Builds the params for one service out of the user in the store. It loads nothing first, unlike
 * `waist` and `scan`, so the user must already be there.
 */
const connection =
  (id: ConnectionItem['id']) =>
  async ({ getState }: TourStore) => {
    const { connectionItems } = await import('@/features/me/connections');
    const item = connectionItems(getState().home.user).find((one) => one.id === id);
    if (!item) throw new Error(`There is no service "${id}"`);
    return { item };
  };

async function waist({ dispatch, getState }: TourStore) {
  const { getHealthStats } = await import('@/store/statistics/actions');
  // Awaited because the measures are read from the state right after it.
  await dispatch(getHealthStats());
  // Takes the first measure, so their order decides which one is opened. `?? []` covers a state
  // without measures: destructuring then gives undefined and the check below throws its own
  // message.
  const [measurement] = getState().home.healthStats.measures ?? [];
  if (!measurement) throw new Error('The demo member has no measures');
  return { measurement };
}

/** No stack holds its route. */
async function healthResults({ dispatch }: TourStore) {
  const { loadUserProfile } = await import('@/store/user/actions');
  // The profile is loaded before the component is handed over, since the screen is returned
  // without props that could carry it.
  await dispatch(loadUserProfile());
  return (await import('@/features/me/screens/HealthResults')).HealthResults;
}

/** The demo member's latest body scan, or the same with some values of its own. */
const scan =
  (changes: InBodyScanRecord = {}) =>
  async ({ dispatch, getState }: TourStore) => {
    const { loadTests } = await import('@/store/diary/lists');
    await dispatch(loadTests());
    // The first test imported from 'inbody' is taken, so the order of the list decides which scan
    // is shown.
    const data = getState().home.tests.find((test) => test.data.import_source === 'inbody');
    if (!data) throw new Error('The demo member has no scans');
    // Copies the test at three levels and lays `changes` over the innermost, so the object in the
    // store stays as it is. With Weight '121.0' that key is replaced while keys not named in
    // `changes` remain; `scan()` changes none.
    return { data: { ...data, data: { ...data.data, inbody_json: { ...data.data.inbody_json, ...changes } } } };
  };

export const me: TourRow[] = [
  { name: 'measure', edition: 'pelno', route: 'measurements', shows: 'Upper arm' },
  { name: 'measure-edit', edition: 'fendra', route: 'measurements', params: { id: ids.measure }, shows: 'Waist' },
  { name: 'me', edition: 'zenvik', route: 'meScene', shows: 'Exercise statistics' },
  { name: 'me-empty', edition: 'zenvik', who: 'new', route: 'meScene', shows: 'Log your workouts' },
  { name: 'me-fendra', edition: 'fendra', route: 'me', shows: 'Exercise statistics' },
  { name: 'tests-torvane', edition: 'torvane', route: 'trainingStart', params: { screen: 'LIFO' }, shows: 'LIFO®' },
  { name: 'me-torvane', edition: 'torvane', route: 'me', shows: 'Lifestyle profile' },
  {
    name: 'measure-history',
    edition: 'pelno',
    route: 'measurementDetails',
    params: waist,
    shows: 'Current',
  },
  {
    name: 'measure-history-empty',
    edition: 'marvo',
    who: 'new',
    route: 'measurementDetails',
    params: { measurement: { id: 32, name: 'Plank', type: 'value', value: 60, unit: 's' } },
    shows: 'There are no measurements',
  },
  { name: 'stats-pages', edition: 'pelno', route: 'statsScene', shows: 'Exercise statistics' },
  { name: 'stats-pages-marvo', edition: 'marvo', route: 'statsScene', params: { initialTab: 2 }, shows: 'Steps' },
  { name: 'exercise-stats', edition: 'zenvik', route: 'exerciseStats', shows: 'Distance' },
  { name: 'health-results', edition: 'pelno', component: healthResults, shows: 'You move a lot' },
  { name: 'body-scan', edition: 'pelno', route: 'inbodyMeasurement', params: scan(), shows: 'Segmental analysis' },
  {
    name: 'body-scan-extremes',
    edition: 'zenvik',
    route: 'inbodyMeasurement',
    params: scan({
      Gender: 'M',
      Weight: '121.0',
      'BMI(BodyMassIndex)': '40.9',
      'PBF(PercentBodyFat)': '4.0',
      'VFL(VisceralFatLevel)': '24',
      'SMM(SkeletalMuscleMass)': '?',
    }),
    shows: 'Segmental analysis',
  },
  { name: 'connections', edition: 'pelno', route: 'connections', shows: 'Polar' },
  {
    name: 'connection-new',
    edition: 'pelno',
    route: 'connectionDetails',
    params: connection('runkeeper'),
    shows: 'Accept the above',
  },
  {
    name: 'connection-fitbit',
    edition: 'pelno',
    route: 'connectionDetails',
    params: connection('fitbit'),
    shows: 'Import steps',
  },
  {
    name: 'gym-connection',
    edition: 'sorvik',
    route: 'gym_connection',
    params: { gymId: 37 },
    shows: 'User name',
    byLabel: true,
  },
  {
    name: 'gym-connected',
    edition: 'sorvik',
    route: 'gym_connection',
    // Connects first and starts the imports after that, both before the params are returned. The
    // 'gym-connection' row opens the same route and gym without these steps and expects the 'User
    // name' field instead.
    params: async ({ dispatch }) => {
      const { connectToGym, triggerImports } = await import('@/store/me/imports/actions');
      await dispatch(connectToGym(37, 'me', 'demo-password'));
      await dispatch(triggerImports());
      return { gymId: 37 };
    },
    shows: 'You are connected to Sorvik',
  },
];
