import type { ExerciseEntry, WorkoutTemplate } from '@/api/workouts/records';
import {
  type ActiveWorkout,
  type EnteredField,
  type EnteredValue,
  type ExerciseItem,
  isPlayable,
  type WorkoutPlayerItem,
} from './items';

// Each transition copies only the items that it changes, so that the player redraws only those rows.

const withItem = (active: ActiveWorkout, index: number, item: WorkoutPlayerItem): ActiveWorkout => ({
  ...active,
  workout: active.workout.map((held, place) => (place === index ? item : held)),
});

export interface Completion {
  index: number;
  completed: boolean;
  /** The next step is selected but waits for the member. A timed lap always waits. */
  stopPlaying: boolean;
  now: number;
}

/** Completing the selected step moves on to the next one; every other change stops the player where it is. */
export function completeItem(active: ActiveWorkout, { index, completed, stopPlaying, now }: Completion): ActiveWorkout {
  const item = active.workout[index];
  if (!isPlayable(item)) return active;
  const movesOn = completed && index === active.selectedIndex;
  const next = movesOn ? active.workout.findIndex((later, place) => place > index && isPlayable(later)) : -1;
  const { start_time_millis } = withoutIdleHours(active, now);
  return {
    ...withItem(active, index, { ...item, completed }),
    start_time_millis,
    duration_millis: Math.max(0, now - start_time_millis),
    selectedIndex: next < 0 ? active.selectedIndex : next,
    isPlaying: next >= 0 && !stopPlaying && active.workout[next]?.type !== 'timed_lap',
  };
}

export interface Entry {
  index: number;
  name: EnteredField;
  value: EnteredValue;
}

/** What was done is kept beside what was planned. */
export function enterValue(active: ActiveWorkout, { index, name, value }: Entry): ActiveWorkout {
  const item = active.workout[index];
  if (!isPlayable(item)) return active;
  return withItem(active, index, { ...item, data: { ...item.data, [`${name}_completed`]: value } } as typeof item);
}

/** The places of the sets that are still to do of the exercise at `index`. */
export function openSetsLike({ workout }: ActiveWorkout, index: number): number[] {
  const target = workout[index];
  if (target?.type !== 'exercise') return [];
  return workout.flatMap((item, place) =>
    item.type === 'exercise' && !item.completed && item.data.exercise_id === target.data.exercise_id ? [place] : [],
  );
}

function replacementFor({ exerciseIndex, showSideBar }: ExerciseItem, { data, video }: ExerciseEntry): ExerciseItem {
  const { execution_type, exercise_id, reps, weight, duration } = data;
  return {
    type: 'exercise',
    completed: false,
    showSideBar,
    exerciseIndex,
    data: { execution_type, exercise_id, reps, weight, duration },
    exercise: { ...data, video },
  };
}

export interface Replacement {
  index: number;
  exercise: ExerciseEntry;
  /** Every open set of the same exercise, in place of just the one at `index`. */
  all: boolean;
}

export function replaceItems(active: ActiveWorkout, { index, exercise, all }: Replacement): ActiveWorkout {
  if (active.workout[index]?.type !== 'exercise') return active;
  const places = new Set(all ? openSetsLike(active, index) : [index]);
  const workout = active.workout.map((item, place) =>
    item.type === 'exercise' && places.has(place) ? replacementFor(item, exercise) : item,
  );
  return { ...active, workout };
}

export interface Resumption {
  now: number;
  /** The one whose page it is resumed from. */
  plan?: WorkoutTemplate;
}

/** The time spent before the interruption counts, and the interruption does not. */
export const resume = (active: ActiveWorkout, { now, plan }: Resumption): ActiveWorkout => ({
  ...active,
  ...plan,
  // A stored entry has a list under this name too.
  workout: active.workout,
  strength_exercises: active.strength_exercises,
  // It may have been, while the member was asked whether to resume it.
  saved: active.saved,
  start_time_millis: active.duration_millis === undefined ? active.start_time_millis : now - active.duration_millis,
});

const HOUR_MS = 3_600_000;

const without = (active: ActiveWorkout, from: number, to: number): ActiveWorkout => ({
  ...active,
  start_time_millis: active.start_time_millis + to - from,
});

export interface Absence {
  leftAt: number;
  now: number;
}

/** The app was left for longer than a run with the phone in the pocket takes. */
export const returnTo = (active: ActiveWorkout, { leftAt, now }: Absence): ActiveWorkout =>
  now - leftAt < HOUR_MS ? active : without(active, leftAt, now);

/** The player keeps the screen on, so it may have lain open all night though the app was never left. */
export function withoutIdleHours(active: ActiveWorkout, now: number): ActiveWorkout {
  const lastTick = active.start_time_millis + (active.duration_millis ?? 0);
  return now - lastTick < 4 * HOUR_MS ? active : without(active, lastTick, now);
}
