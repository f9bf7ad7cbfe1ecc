/*
 * Runs the statistics thunks and the measurement actions against a sandbox service, and checks the
 * requests it received and what ends up in `home`. Rules set in the sandbox delay, fail or replace
 * replies before the thunk under test is dispatched.
 */
import { playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { appEvents } from '@/lib/appEvents';
import { addDays, today } from '@/lib/days';
import { loadMeasurement, sendMeasurements } from '../me/measurements/actions';
import { getHealthStats, getTrainingStats, loadSingleStatHistory } from './actions';
import { loadExercisePerActivity } from './breakdowns';
import { getExerciseMinutesOverTime, getFendraClassesOverTime, getWorkoutsOverTime } from './series';
import { getFormData, getStatisticWeight } from './spanFigures';
import { NO_SPAN } from './state';

const ago = (days: number) => addDays(today(), -days);

test('a measurement is saved, edited, and shows in the figures', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  const logged = jest.fn();
  appEvents.on('activityLogged', logged);
  expect(await dispatch(sendMeasurements([{ measure_id: 217, value: 80, comment: 'a&b' }], ago(9)))).toBe(true);
  await dispatch(sendMeasurements([{ measure_id: 217, value: 79 }], ago(2)));
  const [first] = await sandbox.requests('POST .*measurement$');
  // An ampersand separates the fields of a form, so the comment arrives whole only if it was
  // encoded.
  expect(JSON.parse(first?.form.measurements ?? '')).toMatchObject([{ comment: 'a&b' }]);

  // The id is known only from the event, whose argument is JSON text. The last call belongs to the
  // second save, so the edit below changes the 79 and not the 80.
  const id = JSON.parse(logged.mock.lastCall[0]).id;
  await dispatch(sendMeasurements([{ measure_id: 217, value: 77.5 }], ago(2), id));
  expect(await dispatch(loadMeasurement(id))).toMatchObject({ measures: [{ measure_id: 217, value: 77.5 }] });
  expect(await dispatch(loadMeasurement(99_999))).toBeNull();
  await dispatch(getHealthStats());
  // From 80 to the edited 77.5 is -2.5. The history below must hold exactly two values, which
  // shows that the edit added no third.
  expect(getState().home.healthStats).toMatchObject({ measures: [{ name: 'Waist', total_change: -2.5 }] });
  expect(await dispatch(loadSingleStatHistory(217, ago(30), today()))).toMatchObject([
    { values: [{ value: 80 }, { value: 77.5 }] },
  ]);
});

test('series are kept by period and span, and a reply for older dates does not overtake', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(getWorkoutsOverTime('week', ago(60), today(), '3m'));
  await dispatch(getExerciseMinutesOverTime('day'));

  await sandbox.rule({ path: 'workouts/periods/day', delayMs: 400 });
  const slow = dispatch(getWorkoutsOverTime('day', ago(20), today(), 'custom'));
  // Waits until the slow request has arrived, so that the call for the newer dates is surely the
  // later one.
  await eventually(async () => expect(await sandbox.requests('workouts/periods/day')).toHaveLength(1));
  await Promise.all([slow, dispatch(getWorkoutsOverTime('day', ago(2), today(), 'custom'))]);

  const { workoutsOverTime, exerciseMinutesOverTime } = getState().home;
  // From two days ago up to and including today makes 3 periods; the slow call's range would have
  // made 21.
  expect(workoutsOverTime.day?.custom).toMatchObject({ fromDate: ago(2), toDate: today(), periods: { length: 3 } });
  expect(workoutsOverTime.week?.['3m']?.total).toBeGreaterThan(0);
  expect(exerciseMinutesOverTime.day?.[NO_SPAN]?.periods).toHaveLength(14);
});

test('a breakdown is stored only when all of its lists have come, and each page has its own', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadExercisePerActivity('30d', ago(30), today()));
  await dispatch(loadExercisePerActivity('4w'));
  const held = getState().home.exercisePerActivity;
  const filled = { kilometers: expect.arrayContaining([expect.anything()]) };
  // No dates were passed for '4w', so its start is worked out from the place: 4 times 7 is 28
  // days.
  expect(held).toMatchObject({ '30d': filled, '4w': { ...filled, fromDate: ago(28) } });

  await sandbox.rule({ path: 'statistic/activities', body: { result: { activities: [] } } });
  await sandbox.rule({ path: 'statistic/activities', status: 500 });
  await dispatch(loadExercisePerActivity('30d', ago(30), today()));
  // The very same object is expected, so the list that did come before the failure was not stored
  // either.
  expect(getState().home.exercisePerActivity).toBe(held);
  // Two full loads of three lists make 6, and the third load stops at its second list, which makes
  // 8.
  expect(await sandbox.requests('statistic/activities')).toHaveLength(8);
});

test('check-ins by day and by week are loaded at once, and both are kept', async () => {
  const { dispatch, getState } = await signedInStore();
  // The two differ in period and span, so neither makes the other stale.
  await Promise.all([
    dispatch(getFendraClassesOverTime('day', ago(13), today(), '14d')),
    dispatch(getFendraClassesOverTime('week', ago(83), today(), '3m')),
  ]);
  expect(getState().home.fendraClassesOverTime).toMatchObject({
    day: { '14d': { days: { length: 14 } } },
    week: { '3m': { weeks: expect.arrayContaining([expect.anything()]) } },
  });
});

test('a curve comes with the value before its first day, and whole, however many pages it takes', async () => {
  const { dispatch, getState } = await signedInStore();
  const page = (days: number[], next_start: number | null = null) => ({
    body: {
      result: {
        next_start,
        diarynotations: days.map((day) => ({ type: 'feeling', data: { date: ago(day), value: 2 } })),
      },
    },
  });
  // The order of these rules follows the order of the requests: the last form before the range
  // takes day 40, the first page takes days 20 and 10, and its `next_start` of 2 leads to the page
  // with day 5. Swapping the two requests in `getFormData` would mix up the replies.
  await sandbox.rule({ path: 'diarynotation', ...page([40]) });
  await sandbox.rule({ path: 'diarynotation', ...page([20, 10], 2) });
  await sandbox.rule({ path: 'diarynotation', ...page([5]) });
  await dispatch(getFormData(ago(30), today(), '30d'));
  expect(getState().home.statisticForm['30d']).toMatchObject({
    previous: { date: ago(40) },
    notations: [{ date: ago(20) }, { date: ago(10) }, { date: ago(5), value: 2 }],
  });

  await dispatch(getStatisticWeight(ago(30), today(), '30d'));
  const weight = getState().home.statisticWeight['30d'];
  // Being earlier than 29 days ago allows a weighing on the first day itself, 30 days ago.
  expect(weight?.previous?.date.localeCompare(ago(29))).toBe(-1);

  // After a failure the figures of the earlier range stay, and say so.
  await sandbox.rule({ path: 'statistic/weight', status: 500 });
  await dispatch(getStatisticWeight(ago(60), ago(30), '30d'));
  expect(getState().home.statisticWeight['30d']).toBe(weight);
});

// The start is the Monday of the day 48 days back. From Saturday 28 March that day is Sunday 8
// February, whose Monday is the 2nd; from Sunday 29 March it is Monday the 9th itself.
test.each([
  ['a Saturday', '2026-03-28T23:30', '2026-02-02'],
  ['a Sunday', '2026-03-29T00:30', '2026-02-09'],
])('on %s the training figures start on the right Monday', async (_day, moment, start_date) => {
  const { dispatch } = await signedInStore();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(moment).getTime());
  // The dates are worked out when the thunk is created, not when it is dispatched, so the clock
  // can be restored before the request goes out.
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
  // Imported after the edition is set, since a module may look at the edition while it loads, as
  // the breakdowns do.
  const { dispatch, getState } = await (await import('@test/store')).signedInStore();
  await dispatch((await import('../me/measurements/actions')).getMeasurepoints());
  expect(getState().home.measurePoints).toHaveLength(count);
  expect(getState().home.measurePoints[0]?.id).toBe(217);
});
