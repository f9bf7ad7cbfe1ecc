/*
 * Drives the step sync from a mocked HealthKit to the requests that reach the sandbox. The clock
 * is set to noon on 12 March, and the stored time of the last sync then decides whether steps are
 * sent and from which day. Syncs run in the background, so the tests poll for their effects, or
 * wait a moment where nothing should happen.
 */
import * as kit from '@kingstinct/react-native-healthkit';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { travelTo } from '@test/travel';
import { addDays, type Day, dayToDate, toDay } from '@/lib/days';
import { logout } from '../../signIn/actions';
import { addAppleHealth, saveImportSettings } from '../imports/connections';
import { SET_LATEST_SYNC } from './reducer';
import { setupHealthKit } from './steps';

jest.mock('@kingstinct/react-native-healthkit', () => ({
  requestAuthorization: jest.fn(async () => true),
  subscribeToChanges: jest.fn(() => ({ remove() {} })),
  queryStatisticsCollectionForQuantity: jest.fn(),
}));

/**
 * The fraction is deliberate: `uploads` expects exactly 5000, so the steps must be whole by the
 * time they are sent.
 */
const sumOf = (day: Day, quantity = 5000.4) => ({
  startDate: dayToDate(day),
  endDate: dayToDate(addDays(day, 1)),
  sources: [],
  sumQuantity: { unit: 'count', quantity },
});

/** Apple Health also gives what a walk over the first midnight has left in the day before. */
jest
  .mocked(kit.queryStatisticsCollectionForQuantity)
  .mockImplementation(async (_type, _sums, _anchor, _step, options) => {
    const { startDate, endDate } = options?.filter?.date ?? {};
    // These 12 steps lie before the requested start. If they were sent, that day would break the
    // check for 5000 in `uploads`.
    const days = [sumOf(addDays(toDay(startDate ?? 0), -1), 12)];
    for (let day = toDay(startDate ?? 0); dayToDate(day) < (endDate ?? 0); day = addDays(day, 1)) days.push(sumOf(day));
    return days;
  });

/**
 * Sums up each request as its first day, last day and number of days.
 */
const uploads = async () =>
  (await sandbox.requests('steps/applehealth')).map(({ form }) => {
    const days: { date: Day; steps: number }[] = JSON.parse(form.data ?? '');
    expect(days.every(({ steps }) => steps === 5000)).toBe(true);
    return [days[0]?.date, days.at(-1)?.date, days.length];
  });

/** A member who connects Apple Health at noon on 12 March, and last sent their steps at some other time. */
async function connectedStore(latestSync?: string) {
  await travelTo('Europe/Stockholm', '2026-03-12T12:00:00+01:00');
  const store = await signedInStore();
  if (latestSync) store.dispatch(SET_LATEST_SYNC(latestSync));
  await store.dispatch(addAppleHealth());
  return store;
}

// Reading starts one day before the last sync: from 10 March that is 9 March, hence 4 days. From
// 31 January it gives 42 days, split into 30 and 12. Exactly 15 minutes is already enough to sync
// again. A last sync in the future gives a negative pause, which doesn't block, and the start is
// held at today.
test.each([
  ['never', undefined, [['2026-03-12', '2026-03-12', 1]]],
  ['two days ago', '2026-03-10 08:05', [['2026-03-09', '2026-03-12', 4]]],
  ['15 minutes ago', '2026-03-12 11:45', [['2026-03-11', '2026-03-12', 2]]],
  [
    'long ago',
    '2026-01-31 20:00',
    [
      ['2026-01-30', '2026-02-28', 30],
      ['2026-03-01', '2026-03-12', 12],
    ],
  ],
  ['on a clock that was ahead', '2027-01-01 08:00', [['2026-03-12', '2026-03-12', 1]]],
])('steps last sent %s', async (_when, latestSync, expected) => {
  const { dispatch, getState } = await connectedStore(latestSync);
  dispatch(setupHealthKit());
  await eventually(() => expect(getState().healthkit).toEqual({ latestSync: '2026-03-12 12:00', syncing: false }));
  expect(await uploads()).toEqual(expected);
});

test('nothing is read or sent once the member has turned that off', async () => {
  const { dispatch, getState } = await connectedStore();
  // It has to be an explicit false, since a missing preference counts as on.
  await dispatch(saveImportSettings('apple_health', { apple_health_autosync_steps: false }));
  // Forgets the calls of earlier tests but keeps the mocked implementation.
  jest.mocked(kit.queryStatisticsCollectionForQuantity).mockClear();
  dispatch(setupHealthKit());
  await eventually(() => expect(kit.subscribeToChanges).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(kit.queryStatisticsCollectionForQuantity).not.toHaveBeenCalled();
  expect(getState().healthkit.latestSync).toBeNull();
});

test('what was not sent is sent again, and nothing within 15 minutes or after a sign-out', async () => {
  const { dispatch, getState } = await connectedStore('2026-01-31 20:00');
  await sandbox.rule({ path: 'steps/applehealth', status: 500 });
  dispatch(setupHealthKit());
  // The first 30 days fail, so the remaining 12 are not tried and the last sync stays as it was.
  await eventually(async () => expect(await uploads()).toHaveLength(1));
  await eventually(() => expect(getState().healthkit).toEqual({ latestSync: '2026-01-31 20:00', syncing: false }));
  expect(phone.alerts).toEqual([]);

  const onSteps = jest.mocked(kit.subscribeToChanges).mock.lastCall?.[1];
  const newSteps = () => onSteps?.({ typeIdentifier: 'HKQuantityTypeIdentifierStepCount' });
  // The first call marks the sync as running before it awaits anything, so the second returns at
  // once.
  newSteps();
  newSteps();
  await eventually(() => expect(getState().healthkit.latestSync).toBe('2026-03-12 12:00'));
  // 14 minutes ago, just inside the pause.
  dispatch(SET_LATEST_SYNC('2026-03-12 11:46'));
  newSteps();
  // Four hours is well past the pause, so only the sign-out can hold back the last call.
  dispatch(SET_LATEST_SYNC('2026-03-12 08:00'));
  await dispatch(logout());
  newSteps();
  await new Promise((resolve) => setTimeout(resolve, 300));
  // The failed request, then the 30 and 12 days of the one sync that succeeded.
  expect(await uploads()).toHaveLength(3);
});
