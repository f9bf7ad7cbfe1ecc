/*
 * Checks how a workout order is flattened into player steps, and how those steps change when a set
 * is ticked, edited, replaced or resumed. `started` flattens an order into a workout in progress
 * that began at 1000 ms, and `sketch` turns each step into a short word, so that whole lists can
 * be compared as text. No store takes part: the functions are called directly, with the time
 * passed in as a number.
 */
import type { ExerciseEntry, LapData, WorkoutOrderItem } from '@/api/workouts/records';
import { generateWorkoutFormat } from './generateWorkoutFormat';
import type { ActiveWorkout, WorkoutPlayerItem } from './items';
import { performedPart } from './performedWorkout';
import { completeItem, enterValue, replaceItems, resume } from './transitions';

const strength_exercises = ['A', 'B', 'C'].map((name, id) => ({ id, name }));
/**
 * Id 9 has no match in `strength_exercises`, so that exercise is sketched as `?`. Id 0 does have
 * one and must not be taken for a missing id.
 */
const [A, B, C, unknown] = [0, 1, 2, 9].map(
  (exercise_id): ExerciseEntry => ({ type: 'exercise', data: { exercise_id, reps: 8, weight: 0 } }),
) as [ExerciseEntry, ExerciseEntry, ExerciseEntry, ExerciseEntry];
const rest = { type: 'rest', data: { duration: 30 } } as const;
const rounds = (iterations: number | undefined, ...lap_order: LapData['lap_order']): WorkoutOrderItem => ({
  type: 'lap',
  data: { type: 'iterations', iterations, lap_order },
});
const timed = (...lap_order: LapData['lap_order']): WorkoutOrderItem => ({
  type: 'lap',
  data: { type: 'time_iterations', iterations: 3, lap_order },
});

const started = (...workout_order: WorkoutOrderItem[]): ActiveWorkout => ({
  ...generateWorkoutFormat({ workout_order, strength_exercises }),
  isPlaying: true,
  videoModeActive: false,
  begunAt: 0,
  start_time_millis: 1000,
});

/**
 * `timed3@3(3)` is a timed lap with exercise index 3 and index 3 that holds three items. Those
 * items are no steps of their own, so only their number shows.
 */
function sketch(item: WorkoutPlayerItem): string {
  if (item.type === 'exercise') return `${item.exercise?.name ?? '?'}${item.exerciseIndex}${item.completed ? '✓' : ''}`;
  if (item.type === 'timed_lap') return `timed${item.exerciseIndex}@${item.index}(${item.items.length})`;
  return item.type === 'rest' ? 'rest' : `${item.type}${item.index}`;
}
const steps = ({ workout }: ActiveWorkout) => workout.map(sketch).join(' ');

const tick = (active: ActiveWorkout, index: number, completed = true, stopPlaying = false) =>
  completeItem(active, { index, completed, stopPlaying, now: 601_000 });

test.each([
  [
    [A, rest, rounds(2, B, rest), timed(C, rest, A)],
    'A0 rest block0 lap0 B1 rest lap1 B2 rest block_end2 block1 timed3@3(3) block_end3',
    0,
    4,
  ],
  [[rest, rounds(1, A, unknown)], 'rest block0 A0 ?1 block_end1', 2, 2],
  [
    [rounds(0, A), rounds(undefined, A), timed(A)],
    'block0 block_end0 block1 block_end1 block2 timed0@2(1) block_end2',
    5,
    1,
  ],
  [[rest, [A] as never], 'rest', undefined, 0],
])('order %# is flattened into its steps', (order, expected, selectedIndex, totalNumberExercises) => {
  const active = started(...order);
  expect(steps(active)).toBe(expected);
  // In the first order the 4 are A, B twice, and the timed lap, which counts once whatever it
  // holds. The step selected is the first that can be played: place 2 in the second order, after a
  // rest and a marker, and none where only a rest is left.
  expect(active).toMatchObject({ selectedIndex, totalNumberExercises });
});

test('rounds without end come to an end, and the blocks after them keep their first', () => {
  // The count has to be cut down while flattening, and the second block must still get its
  // exercises after that.
  const { workout, totalNumberExercises } = started(rounds(1e300, A), rounds(2, B));
  expect(totalNumberExercises).toBeLessThan(1001);
  expect(workout.findLast(({ type }) => type === 'exercise')).toMatchObject({ exercise: { name: 'B' } });
});

test('a weight is text outside a block and a number inside one', () => {
  // The list is exercise, block marker, exercise, end marker; the gap in the pattern skips the
  // first marker.
  const [outside, , inside] = started(unknown, rounds(1, A)).workout;
  expect(outside).toMatchObject({ data: { weight: '0' }, exercise: {} });
  expect(inside).toMatchObject({ data: { weight: 0 }, showSideBar: true });
});

// A0 block lap B1 lap B2 end block timed end
test.each([
  ['moves on over the markers and plays on', 0, 0, true, false, 3, true],
  ['moves on and waits when asked to', 0, 0, true, true, 3, false],
  ['always waits at a timed lap', 5, 5, true, false, 8, false],
  ['stops at the last step', 8, 8, true, false, 8, false],
  ['stops when another step is ticked', 0, 3, true, false, 0, false],
  ['stops when a tick is taken back', 3, 3, false, false, 3, false],
])('completing %s', (_name, selected, index, completed, stop, selectedIndex, isPlaying) => {
  // Counted from 0, B stands at 3 and 5 and the timed lap at 8. Ticking 0 therefore selects 3, and
  // ticking 5 passes the end and block markers to 8. The duration is 601,000 - 1,000 ms in every
  // row, since taking a tick back records the time as well.
  const after = tick({ ...started(A, rounds(2, B), timed(C)), selectedIndex: selected }, index, completed, stop);
  expect(after).toMatchObject({ selectedIndex, isPlaying, duration_millis: 600_000 });
  expect(after.workout[index]).toMatchObject({ completed });
});

test('a clock that is put back during a workout makes no time of less than nothing', () => {
  const active = started(A);
  // Just under an hour before the start: the plain difference would be -3,599,000 ms.
  const now = active.start_time_millis - 3_599_000;
  expect(performedPart(active, now).duration).toBe(0);
  const ticked = completeItem(active, { index: 0, completed: true, stopPlaying: false, now });
  expect(ticked.duration_millis).toBe(0);
});

test('hours without a tick are no training: the player keeps the screen on, and lay open', () => {
  const now = 1000 + 9 * 3_600_000;
  const ticked = tick(started(A, B), 0);
  // The last tick was at 601,000 ms, 8 h 50 min before `now`. That is over the limit of 4 hours,
  // so the start moves on by the whole gap and the 10 minutes up to the tick remain.
  expect(performedPart(ticked, now).duration).toBe(600);
  expect(completeItem(ticked, { index: 1, completed: true, stopPlaying: true, now }).duration_millis).toBe(600_000);
});

test('an entered value stands beside the plan, in that round only', () => {
  // Places 2 and 4 are the same set in rounds one and two, after a block marker and a lap marker
  // each time or between them.
  const { workout } = enterValue(started(rounds(2, A)), { index: 2, name: 'weight', value: '62.5' });
  expect(workout[2]).toMatchObject({ data: { weight: 0, weight_completed: '62.5' } });
  expect(workout[4]).not.toHaveProperty('data.weight_completed');
});

test.each([
  [false, 'A0 B1 New2 A3'],
  [true, 'New0 B1 A2✓ New3'],
])('replacing a completed set with all=%s', (all, expected) => {
  const exercise: ExerciseEntry = { type: 'exercise', data: { exercise_id: 7, name: 'New' } };
  // Only open sets are replaced with `all`, so the ticked one stays, though it is the one pointed
  // at. Without `all` it is replaced itself and loses its tick.
  expect(steps(replaceItems(tick(started(A, B, A, A), 2), { index: 2, exercise, all }))).toBe(expected);
});

test('a replaced set stands in a block only if the one before it did', () => {
  const bars = ({ workout }: ActiveWorkout) => workout.map((item) => 'showSideBar' in item && item.showSideBar);
  const active = started(A, rounds(1, A));
  const replaced = replaceItems(active, { index: 0, exercise: B, all: true });
  expect(bars(replaced).map(Boolean)).toEqual([false, false, true, false]);
});

test('a place outside the list changes nothing', () => {
  const active = started(A);
  // `toBe` asks for the very same object, not an equal copy, so nothing has a reason to redraw.
  expect(tick(active, 4)).toBe(active);
  expect(enterValue(active, { index: 4, name: 'reps', value: 1 })).toBe(active);
  expect(replaceItems(active, { index: 4, exercise: B, all: true })).toBe(active);
});

test('resuming counts the time up to the last tick and not the interruption, and follows the plan at hand', () => {
  // 600,000 ms had passed at the tick, so the start becomes 90,000,000 - 600,000. Without a tick
  // there is no duration to count back from, and the start stays.
  expect(resume(tick(started(A, B), 0), { now: 90_000_000 }).start_time_millis).toBe(89_400_000);
  expect(resume(started(A), { now: 90_000_000 }).start_time_millis).toBe(1000);
  // Monday's plan, resumed from the page of Friday's.
  const monday = { ...tick(started(A, B), 0), id: 1, title: 'Legs', strength_exercises, saved: true };
  // The plan brings its id and title, but its empty exercise list and its `saved: false` must not
  // replace what the workout holds.
  const friday = resume(monday, {
    now: 90_000_000,
    plan: { id: 2, title: 'Leg day', strength_exercises: [], saved: false },
  });
  expect(friday).toMatchObject({ id: 2, title: 'Leg day', workout: [{ completed: true }, {}], strength_exercises });
  // Otherwise it would be saved once more.
  expect(friday.saved).toBe(true);
});
