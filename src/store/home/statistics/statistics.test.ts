/*
 * Runs the measurement and statistics thunks against the sandbox server with a real store, and
 * checks both the state and the requests that were sent. Most tests sign in, dispatch and then
 * read `home`. Sandbox rules delay or replace replies where order or failure matters.
 */
import { playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { appEvents } from '@/lib/appEvents';
import { addDays, today } from '@/lib/days';
import { loadMeasurement, sendMeasurements } from '../measurements/actions';
import { getHealthStats, getTrainingStats, loadSingleStatHistory } from './actions';
import { loadExercisePerActivity } from './breakdowns';
import { getFendraClassesOverTime, getStepsOverTime, getWorkoutsOverTime } from './series';
import { getLastLiftedWeightMeasurement } from './spanFigures';
import { NO_SPAN } from './state';

const ago = (days: number) => addDays(today(), -days);

test('a measurement is saved, edited, and shows in the figures', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  const logged = jest.fn();
  appEvents.on('activityLogged', logged);
  expect(await dispatch(sendMeasurements([{ measure_id: 217, value: 80, comment: 'a&b' }], ago(9)))).toBe(true);
  await dispatch(sendMeasurements([{ measure_id: 217, value: 79 }], ago(2)));
  const [first] = await sandbox.requests('POST .*measurement$');
  expect(JSON.parse(first?.form.measurements ?? '')).toMatchObject([{ comment: 'a&b' }]);

  // The listener's last call belongs to the second save, so this is the id of the measurement of
  // 79.
  const id = JSON.parse(logged.mock.lastCall[0]).id;
  // Sending that id changes 79 into 77.5 instead of adding a third value. The history is then 80
  // and 77.5, a total change of -2.5.
  await dispatch(sendMeasurements([{ measure_id: 217, value: 77.5 }], ago(2), id));
  await dispatch(loadMeasurement(id));
  await dispatch(getHealthStats());
  await dispatch(loadSingleStatHistory(217, ago(30), today()));
  expect(getState().home).toMatchObject({
    editedMeasurement: { measures: [{ measure_id: 217, value: 77.5 }] },
    healthStats: { measures: [{ name: 'Waist', total_change: -2.5 }] },
    singleStatHistory: { values: [{ value: 80 }, { value: 77.5 }] },
  });
});

test('series are kept by period and span, and a reply for older dates does not overtake', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(getWorkoutsOverTime('week', ago(60), today(), '3m'));
  await dispatch(getStepsOverTime('day'));

  await sandbox.rule({ path: 'workouts/periods/day', delayMs: 400 });
  const slow = dispatch(getWorkoutsOverTime('day', ago(20), today(), 'custom'));
  // Waits until the slow request has reached the sandbox, so that it is certain to be the earlier
  // of the two.
  await eventually(async () => expect(await sandbox.requests('workouts/periods/day')).toHaveLength(1));
  await Promise.all([slow, dispatch(getWorkoutsOverTime('day', ago(2), today(), 'custom'))]);

  const { workoutsOverTime, stepsOverTime } = getState().home;
  // From two days ago up to today makes three days. The slow reply covers 21, so a length of 3
  // shows that it was not stored over the newer one.
  expect(workoutsOverTime.day?.custom?.periods).toHaveLength(3);
  expect(workoutsOverTime.week?.['3m']?.total).toBeGreaterThan(0);
  // Loaded without dates or a span, hence the `NO_SPAN` key.
  expect(stepsOverTime.day?.[NO_SPAN]?.periods).toHaveLength(14);
});

test('a breakdown is stored only when all of its lists have come', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadExercisePerActivity(null, ago(30), today(), '30d'));
  const held = getState().home.exercisePerActivity;
  // The empty `minutes` is the initial list without a span, which a load for '30d' leaves
  // untouched.
  expect(held).toMatchObject({ minutes: [], '30d': { kilometers: expect.arrayContaining([expect.anything()]) } });

  await sandbox.rule({ path: 'statistic/activities', body: { result: { activities: [] } } });
  await sandbox.rule({ path: 'statistic/activities', status: 500 });
  await dispatch(loadExercisePerActivity(null, ago(30), today(), '30d'));
  // `toBe` compares identity: after one good and one failed reply, not even an equal copy may have
  // been stored.
  expect(getState().home.exercisePerActivity).toBe(held);
  expect(await sandbox.requests('statistic/activities')).toHaveLength(5);
});

test('the span decides how gym visits and the last lift are asked for', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(getFendraClassesOverTime('day', ago(13), today(), '14d'));
  await dispatch(getLastLiftedWeightMeasurement(today(), '3m'));
  // Thirteen days ago up to today is 14 days, and '14d' asks for them one by one; steps of a week
  // would give far fewer entries.
  expect(getState().home.fendraClassesOverTime.day?.['14d']?.days).toHaveLength(14);
  expect(getState().home.lastLiftedWeightMeasurement['3m']).toBeGreaterThan(0);
});

// The moments lie on either side of one midnight, yet the start dates are a week apart: the range
// moves on when Sunday begins. Without an offset they are read as local time.
test.each([
  ['a Saturday', '2026-03-28T23:30', '2026-02-02'],
  ['a Sunday', '2026-03-29T00:30', '2026-02-09'],
])('on %s the training figures start on the right Monday', async (_day, moment, start_date) => {
  const { dispatch } = await signedInStore();
  // The clock is faked only while the thunk is created, so this also holds `getTrainingStats` to
  // working out its dates when called, not when dispatched.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(moment).getTime());
  const load = getTrainingStats();
  clock.mockRestore();
  await dispatch(load);
  expect(await sandbox.requests('statistic/training')).toMatchObject([{ query: { start_date } }]);
});

test.each([
  ['pelno', 6],
  ['telmark', 1],
  ['telmark-global', 1],
])('%s offers %i measure points', async (edition, count) => {
  playEdition(edition);
  // Store and actions are imported only after the edition has been chosen, since the imports at
  // the top were evaluated before it.
  const { dispatch, getState } = await (await import('@test/store')).signedInStore();
  await dispatch((await import('../measurements/actions')).getMeasurepoints());
  // The Telmark editions keep only point 217 of the list, which leaves 1.
  expect(getState().home.measurePoints).toHaveLength(count);
  expect(getState().home.measurePoints[0]?.id).toBe(217);
});
