/*
 * Checks the helpers behind diary cards and detail pages: figures, titles, menus, mood faces, test
 * values and performed sets. Many cases come as tables, with inputs beside the exact texts
 * expected, so a change in rounding, units or wording shows up here. One test switches the locale
 * and then switches back.
 */
import type { NotationRecord, TestValue, WorkoutData } from '@/api/diary/records';
import type { WorkoutOrderItem } from '@/api/workouts/records';
import { setLocale } from '@/i18n/strings';
import { cardFace } from './cardFace';
import { entryMenu } from './entryMenu';
import { workoutStats } from './figures';
import { moodFace } from './moodFace';
import { performedRows } from './performedOrder';
import { testChange, testValueText } from './testValues';

const date = '2026-03-02';
const workout = (fields: Partial<WorkoutData>): WorkoutData => ({
  date,
  type: 'cardio',
  activity: 'Running',
  ...fields,
});

test('every feeling has a face, and the best shares the first', () => {
  // Halves round up, so 4.49 gives face 4 and 4.5 gives face 5.
  expect([0, 1, 4.49, 4.5, 10].map(moodFace)).toEqual(['mood_1', 'mood_1', 'mood_4', 'mood_5', 'mood_10']);
});

test.each<[string, Partial<WorkoutData>, string[]]>([
  [
    'are converted',
    { distance: 10, duration: 3600, pace: '06:00', weight_lifted: 100 },
    ['6.2 mi', '09:41 min/mi', '220.5 lb'],
  ],
  ['keep a pace that cannot be worked out', { pace: '06:00' }, ['06:00']],
  ['leave out what is none', { distance: 0, pace: '00:00', pulse_max: 0, borgscale: 13 }, ['13']],
])("a workout's figures %s", (_, fields, values) => {
  // The expected pace follows from the rounded distance: 3600 seconds over 6.2 miles is about 581
  // seconds a mile, or 09:41. Without distance and duration nothing can be computed, and the given
  // 06:00 stays.
  expect(workoutStats(workout(fields), { distance: 'miles', weight: 'lbs' }).map(({ value }) => value)).toEqual(values);
});

test.each<[Partial<WorkoutData>, string]>([
  [{ type: 'cardiogym', cardiogym_activities: [{ activity: 'Rower' }] }, 'Rower'],
  [{ type: 'cardiogym', cardiogym_activities: [{ activity: 'Rower' }, { activity: 'Bike' }] }, 'Running'],
  [{ type: 'cardiogym', cardiogym_activities: [{ activity: 'Rower' }], title: 'Intervals' }, 'Intervals'],
])('the card of %j is titled %s', (fields, title) => {
  // A lone gym activity names the card, two of them fall back to the workout's activity, and an
  // explicit title beats both.
  expect(cardFace({ type: 'workout', data: workout(fields) }, {}).title).toBe(title);
});

const coachinfo = { name: 'Nora' };

test.each([
  ['a planned task', 'task', { status: 'planned' }, false, ['Remove']],
  ['a skipped task of a program', 'task', { status: 'skipped', coachinfo }, false, ['Remove']],
  ['a performed task of a program', 'task', { status: 'performed', coachinfo }, false, ['Edit', 'Remove']],
  ['a test of a program without a status', 'test', { coachinfo }, false, ['Edit', 'Remove']],
  ['the same while it is edited', 'task', { status: 'performed', coachinfo }, true, []],
  ['a test', 'test', { status: 'performed' }, false, ['Edit', 'Remove']],
  ['a body scan', 'test', { status: 'performed', import_source: 'inbody' }, false, ['Remove']],
] as const)('the menu of %s', (_, type, fields, editMode, titles) => {
  const entry: NotationRecord = { type, data: { date, ...fields } };
  // An entry without a status counts as performed, which is why the program's test keeps Edit. The
  // mocks are there to fill the screen's contract; just the titles are compared.
  const menu = entryMenu(entry, { editMode, dispatch: jest.fn(), load: jest.fn(), reload: jest.fn() });
  expect(menu.map(({ title }) => title)).toEqual(titles);
});

/**
 * The 12 contains the digits of both other options, so the cases below would catch matching by
 * substring.
 */
const range = [1, 2, 12].map((value) => ({ value, max_value: 20, string: `Option ${value}` }));

test.each<[Pick<TestValue, 'type' | 'value' | 'unit'>, string]>([
  [{ type: 'range', value: '2' }, 'Option 2'],
  [{ type: 'range', value: 7 }, '7 of 20'],
  [{ type: 'choice', value: 7.25 }, '7.3'],
  [{ type: 'multiple_choice', value: ['12', '1'] }, 'Option 1, Option 12'],
  [{ type: 'multiple_choice', value: '12' }, 'Option 12'],
  [{ type: 'value', value: 0, unit: 'kg' }, '0 kg'],
  [{ type: 'value', value: null, unit: 'kg' }, '-'],
])('the test value %j reads %j', (fields, text) => {
  // Chosen options come out in the order of the range, not of the answer. A range value without an
  // option is shown against the maximum, and 0 is a value while null reads as a dash.
  expect(testValueText({ id: 1, name: 'Test', range, ...fields })).toBe(text);
});

test("a test value's change carries its sign", () => {
  const texts = [2.25, -1, 0.04, undefined].map(
    (change) => testChange({ id: 1, name: '', type: 'value', value: 1, unit: 'kg', change })?.text,
  );
  // A change of 0.04 rounds to 0 and gets the neutral sign, and no change at all gives no text.
  expect(texts).toEqual(['+2.3 kg', '-1 kg', '±0 kg', undefined]);
});

test('a test value and its change are written as the language writes numbers', async () => {
  await setLocale('de');
  const value: TestValue = { id: 1, name: '', type: 'value', value: 62.5, unit: 'kg', change: -2.5 };
  expect([testValueText(value), testChange(value)?.text]).toEqual(['62,5 kg', '-2,5 kg']);
  // The locale outlives a single test, so it goes back to English for those that follow.
  await setLocale('en');
});

test('performed sets are worded in the unit of the member, and blocks numbered in reading order', () => {
  const set = (exercise_id: number, weight?: number | string) => ({
    type: 'exercise',
    data: { exercise_id, execution_type: 'reps', reps: 10, weight },
  });
  const block = (...lap_order: object[]) => ({ type: 'lap', data: { lap_order } });
  const order = [set(1, 50), set(99), set(1, ''), block(block(set(1, 0))), block()] as WorkoutOrderItem[];
  // Numbers are given on the way in: the outer block is 1, the one inside it 2 and the next outer
  // one 3, even though that is empty. A weight of 0 is written, a missing one is not.
  expect(performedRows(order, [{ id: 1, name: 'Squat' }], 'lbs')).toMatchObject([
    { name: 'Squat', text: '10 reps x 110.2 lb' },
    { text: '10 reps' },
    { number: 1, rows: [{ number: 2, rows: [{ text: '10 reps x 0 lb' }] }] },
    { number: 3, rows: [] },
  ]);
});
