/*
 * Checks the rules for times and set values as plain functions, without mounting the app. Most
 * cases are rows of a table, with the input first and the expected result last. The sets are built
 * from one shared plan, so a case names only what differs from it.
 */
import { formatSeconds } from '@/lib/seconds';
import type { ExerciseItem, PlayedExerciseData } from '@/store/player/items';
import { fieldText, lastSetLike, readTyped, valuesOf } from './setValues';

/**
 * The weight is text here and a number in the results below, so the cases also cover the parsing.
 */
const plan = { exercise_id: 1, reps: 10, weight: '47.5' };

const set = (name: string, completed: boolean, data: Partial<PlayedExerciseData> = {}): ExerciseItem => ({
  type: 'exercise',
  exerciseIndex: 0,
  exercise: { name },
  completed,
  data: { ...plan, ...data },
});

// Seconds have two digits, but minutes do not, even after an hour: 3725 is 1 hour, 2 minutes and 5
// seconds and reads 1:2:05.
test.each([
  [0, '0:00'],
  [65, '1:05'],
  [600, '10:00'],
  [3725, '1:2:05'],
])('%i seconds read %s', (seconds, text) => expect(formatSeconds(seconds)).toBe(text));

const carried = { ...plan, reps_completed: 12, weight_completed: 60 };

// The first finite number wins, in the order entry, carried over, plan. 0 is finite and stands; an
// empty text, null and undefined parse to no number and pass the turn on, ending at 0.
test.each([
  ['the plan', {}, undefined, { reps: 10, weight: 47.5 }],
  ['an entered 0', { reps_completed: 0, weight_completed: '0' }, undefined, { reps: 0, weight: 0 }],
  ['the plan for an empty entry', { weight_completed: '' }, undefined, { reps: 10, weight: 47.5 }],
  ['0 for what is not planned', { reps: null, weight: undefined }, undefined, { reps: 0, weight: 0 }],
  ['what is carried over', {}, carried, { reps: 12, weight: 60 }],
  ['its own entry before what is carried over', { reps_completed: 5 }, carried, { reps: 5, weight: 60 }],
])('a set shows %s', (_, data, from, values) => expect(valuesOf({ ...plan, ...data }, from)).toEqual(values));

// The search runs from the end. Lunge has another name, the 40 kg set is not completed and the one
// with 0 kg counts as having no weight, so the set in capitals with 2 and 20 is found.
test('values are carried over from the last completed set of the same exercise that has both', () => {
  const done = (reps_completed: number, weight_completed: number) => ({ reps_completed, weight_completed });
  const items = [
    set('Back squat', true, done(1, 10)),
    set('BACK SQUAT', true, done(2, 20)),
    set('Back squat', true, done(3, 0)),
    set('Back squat', false, done(4, 40)),
    set('Lunge', true, done(5, 50)),
  ];
  expect(lastSetLike(items, set('Back squat', false))).toMatchObject(done(2, 20));
  expect(lastSetLike(items, set('Dip', false))).toBeUndefined();
  // The plan of 55 differs from the 47.5 of the others, so nothing is carried over.
  expect(lastSetLike(items, set('Back squat', false, { weight: '55' }))).toBeUndefined();
});

// Too long a text turns to 0: more than 3 characters for repetitions, more than 6 for a weight. An
// empty field stays empty but means the planned 40, and pounds are turned into kilograms, while
// repetitions ignore the unit.
test.each([
  ['weight', '12,', 'kg', { text: '12.', value: 12 }],
  ['weight', '0.5', 'kg', { text: '0.5', value: 0.5 }],
  ['weight', '', 'kg', { text: '', value: 40 }],
  ['weight', '100', 'lbs', { text: '100', value: expect.closeTo(45.3592) }],
  ['weight', '1234567', 'kg', { text: '0', value: 0 }],
  ['weight', '-5', 'kg', null],
  ['reps', '12', 'lbs', { text: '12', value: 12 }],
  ['reps', '1000', 'kg', { text: '0', value: 0 }],
  ['reps', '1x', 'kg', null],
] as const)('typing the %s %j in %s', (field, typed, unit, read) =>
  expect(readTyped(field, typed, 40, unit)).toEqual(read),
);

// Kilograms keep two decimals, while 50 kg in pounds, about 110.23, shows as 110.2.
test.each([
  ['weight', 21.25, 'kg', '21.25'],
  ['weight', 50, 'lbs', '110.2'],
  ['weight', 50, 'stones', '7.9'],
  ['reps', 50, 'lbs', '50'],
] as const)('the %s %d shows in %s as %s', (field, value, unit, text) =>
  expect(fieldText(field, value, unit)).toBe(text),
);
