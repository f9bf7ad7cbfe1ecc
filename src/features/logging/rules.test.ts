/*
 * Checks the pure rules behind logging: which duration wins, how a number steps, what a search
 * keeps, how rows move between blocks and what a Torvane record contains. The list tests turn a
 * workout into rows, change them, fold them back and compare a short sketch of the result, such as
 * a[bc]d[e].
 */
import type { WorkoutOrderItem } from '@/api/workouts/records';
import { setLocale } from '@/i18n/strings';
import { exercisePicker } from '@/store/logging/pickerLists';
import { getDuration } from './duration';
import { copyRow, countExercises, type ExerciseListRow, moveRow, removeBlock, toOrder, toRows } from './exerciseRows';
import { applyFilter } from './filters';
import { toTorvaneRecord } from './ownLog';
import { stepWhole } from './typed';

// The expected headings below are English texts.
beforeAll(() => setLocale('en'));

// The limits are exclusive: 301 seconds count as measured and 300 do not. 32400 seconds are 9
// hours, past the limit of 8. An entered 0 is treated as nothing entered.
test.each([
  [2745, 400, 1800, { seconds: 2745, source: 'input' }],
  [0, 301, 1800, { seconds: 301, source: 'measured' }],
  [0, 300, 1800, { seconds: 1800, source: 'suggestion' }],
  [0, 32400, 1800, { seconds: 1800, source: 'suggestion' }],
  [undefined, 0, 0, { seconds: 3600 }],
])('entered %j, measured %j and remembered %j give %j', (entered, measured, remembered, expected) =>
  expect(getDuration(entered, measured, remembered)).toEqual(expected),
);

test('a step first settles on a whole unit, and stops at 0', () => {
  // From 22.5 a step covers only the half to the next whole number, while from 22 it covers a full
  // one.
  const steps = [22.5, 22, 0].map((value) => [stepWhole(value, -1), stepWhole(value, 1)].join());
  expect(steps).toEqual(['22,23', '21,23', '0,1']);
});

describe('the exercise catalogue', () => {
  // The length of the name serves as id, which works because the four names differ in length.
  const of = (group_name: string) => (name: string) => ({ id: name.length, name, group_name });
  const legs = ['Squat', 'Leg press'].map(of('Legs'));
  // A function, so that the lists are built inside each test: a describe body runs before
  // beforeAll has set the language.
  const catalogue = () => exercisePicker([['Bench press', 'Fly'].map(of('Chest')), legs], legs.slice(0, 1));

  // Searching for chest finds its exercises through the group's name. With a group chosen only
  // exercise names count, and as neither Squat nor Leg press contains "legs", the last case is
  // empty.
  test.each([
    ['PRESS', '', 'Per muscle group|Chest|Bench press|Legs|Leg press'],
    ['chest', '', 'Per muscle group|Chest|Bench press|Fly'],
    ['', 'Legs', 'Last used|Squat|Per muscle group|Legs|Squat|Leg press'],
    ['legs', 'Legs', ''],
  ])('searched for %j in %j keeps only the headings with a match', (search, group, expected) => {
    const rows = applyFilter(catalogue().strengthExercises, search, group);
    expect(rows.map((row) => ('title' in row ? row.title : row.name)).join('|')).toBe(expected);
  });
});

describe('the exercise list', () => {
  const set = (name: string) => ({ type: 'exercise', data: { exercise_id: 1, name } }) as const;
  const block = (...names: string[]): WorkoutOrderItem => ({ type: 'lap', data: { lap_order: names.map(set) } });
  // Calls itself for a block, whose members appear between brackets.
  const sketch = (order: WorkoutOrderItem[]): string =>
    order
      .map((item) =>
        item.type === 'lap' ? `[${sketch(item.data.lap_order)}]` : item.type === 'exercise' && item.data.name,
      )
      .join('');
  const order = [set('a'), block('b', 'c'), set('d'), block('e')];
  // The rows: a [ b c ] d [ e ]
  const rows = toRows(order);

  // The indexes are a 0, [ 1, b 2, c 3, ] 4, d 5, [ 6, e 7 and ] 8. A moved row is taken out
  // before it is put back: without a, the header has index 0, so inserting at 1 lands just inside
  // the block. A block is removed by the index of its end, here 4.
  test.each<[string, readonly ExerciseListRow[], string]>([
    ['down onto a header', moveRow(rows, 0, 1), '[abc]d[e]'],
    ['down onto an end', moveRow(rows, 3, 4), 'a[b]cd[e]'],
    ['up onto an end', moveRow(rows, 5, 4), 'a[bcd][e]'],
    ['up onto a header', moveRow(rows, 2, 1), 'ab[c]d[e]'],
    ['into another block', moveRow(rows, 7, 2), 'a[ebc]d[]'],
    ['a header does not move', moveRow(rows, 1, 5), 'a[bc]d[e]'],
    ['a copy at the top level', copyRow(rows, 0), 'a[bc]d[e]a'],
    ['a copy in a block', copyRow(rows, 2), 'a[bcb]d[e]'],
    ['a removed block', removeBlock(rows, 4), 'ad[e]'],
  ])('%s', (_name, changed, expected) => expect(sketch(toOrder(changed))).toBe(expected));

  test('counts the exercises in blocks, and no rests', () =>
    expect(countExercises([...order, { type: 'rest', data: {} }])).toBe(5));
});

test('a Torvane record names an entry only when it edits one, and Morvanta drops the ratings', () => {
  // Has both ids, as a saved entry does, so its own id must survive. In the last case below, a
  // lone id is the activity's and must move to activity_id.
  const stored = { id: 9, activity_id: 2, feeling: 8, date: '2024-03-05' };
  expect(toTorvaneRecord(stored, true, '2024-03-06')).toMatchObject(stored);
  // The stored feeling of 8 gives way to the default of 1.
  expect(toTorvaneRecord(stored, false, '2024-03-06').feeling).toBe(1);
  expect(toTorvaneRecord({ id: 9 }, true, '2024-03-06')).toMatchObject({
    activity_id: 9,
    id: undefined,
    date: '2024-03-06',
  });
});
