/*
 * Holds the part of the home slice that keeps loaded templates and the workouts being played, both
 * keyed by template. Loading stores a template and then prunes both records; generating puts an
 * active workout beside it. Later actions mostly run a pure function from the old active workout
 * to a new one, and do nothing when there is none under the key. `openedWorkouts` lists keys with
 * the latest first and decides, together with the workouts in progress, what survives pruning.
 */
import { createAction, original, type PayloadAction } from '@reduxjs/toolkit';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { HomeCases, HomeState } from '../slices/home';
import { UNFINISHED_RETURNED } from '../unfinished/reducer';
import { type ActiveWorkout, isOngoing } from './items';
import { type TemplateKey, templateKeyOf } from './state';
import {
  type Absence,
  type Completion,
  completeItem,
  type Entry,
  enterValue,
  type Replacement,
  type Resumption,
  replaceItems,
  resume,
  returnTo,
} from './transitions';

type Keyed<Payload = unknown> = Payload & { templateId: TemplateKey };

export const WORKOUT_LOADED = createAction<{ workout: WorkoutTemplate }>('HOME_WORKOUT_LOADED');
export const GENERATE_WORKOUT = createAction<Keyed<{ active: ActiveWorkout }>>('GENERATE_WORKOUT');
export const RESUME_WORKOUT = createAction<Keyed<Resumption>>('RESUME_WORKOUT');
export const RETURN_TO_WORKOUT = createAction<Keyed<Absence>>('RETURN_TO_WORKOUT');
export const PLAY_WORKOUT = createAction<Keyed>('PLAY_WORKOUT');
export const PAUSE_WORKOUT = createAction<Keyed>('PAUSE_WORKOUT');
export const SET_VIDEO_MODE_ACTIVE = createAction<Keyed<{ isActive: boolean }>>('SET_VIDEO_MODE_ACTIVE');
export const SELECT_EXERCISE = createAction<Keyed<{ index: number }>>('SELECT_EXERCISE');
export const COMPLETE_EXERCISE = createAction<Keyed<Completion>>('COMPLETE_EXERCISE');
export const UPDATE_EXERCISE_IN_TEMPLATE = createAction<Keyed<Entry>>('UPDATE_EXERCISE_IN_TEMPLATE');
export const REPLACE_EXERCISE_IN_TEMPLATE = createAction<Keyed<Replacement>>('REPLACE_EXERCISE_IN_TEMPLATE');
export const SAVE_WORKOUT_LOADED = createAction<Keyed<{ begunAt: number }>>('SAVE_WORKOUT_LOADED');
export const REMOVE_ACTIVE_WORKOUT = createAction<Keyed>('REMOVE_ACTIVE_WORKOUT');

/** Runs a transition on the plain record: reading a long item list through the draft would wrap every item. */
const transition =
  <Payload>(change: (active: ActiveWorkout, payload: Payload) => ActiveWorkout) =>
  (state: HomeState, { payload }: PayloadAction<Keyed<Payload>>) => {
    // `original` gives the state from before this action, outside Immer's tracking. So `change`
    // must return a new object and not write to `active`; returning the same one leaves the state
    // unchanged.
    const active = original(state)?.activeWorkouts[payload.templateId];
    if (active) state.activeWorkouts[payload.templateId] = change(active, payload);
  };

const MOST_OPENED = 30;
/**
 * Counted apart from the opened ones, so at most 30 + 10 = 40 keys survive a pruning.
 */
const MOST_ONGOING = 10;

/** Without this the store would hold every workout that was ever opened. One that is in progress stays longer. */
function dropOldest(state: HomeState, opened: TemplateKey): void {
  // Plain records: reading the long item lists through the draft would wrap every item.
  const active = Object.entries(original(state)?.activeWorkouts ?? {});
  // A workout that was begun but has no completed item does not count here, and goes once its key
  // drops out of the latest thirty.
  const ongoing = active.flatMap(([key, workout]) => (isOngoing(workout) ? { key, from: workout.begunAt } : []));
  // Object keys are text, so a numeric key is converted before it is compared. Opening 7 with 3,
  // 7, 5 in the list gives 7, 3, 5: it moves to the front without a duplicate.
  const latest = [String(opened), ...state.openedWorkouts.filter((key) => key !== String(opened))];
  const kept = new Set(latest.slice(0, MOST_OPENED));
  // Those begun last come first. One that is already among the latest thirty still takes up one of
  // the ten places.
  for (const { key } of ongoing.sort((a, b) => b.from - a.from).slice(0, MOST_ONGOING)) kept.add(key);

  // Filters the whole list and not just its first thirty, so an older key that is kept for its
  // progress retains its place in the order.
  state.openedWorkouts = latest.filter((key) => kept.has(key));
  for (const held of [state.workoutTemplates, state.activeWorkouts]) {
    // `Object.keys` has made its own list, so deleting during the loop skips nothing.
    for (const key of Object.keys(held)) if (!kept.has(key)) delete held[key];
  }
}

const setting = <Payload>(fields: (payload: Payload) => Partial<ActiveWorkout>) =>
  transition<Payload>((active, payload) => ({ ...active, ...fields(payload) }));

export function addWorkoutCases(builder: HomeCases): void {
  builder
    .addCase(WORKOUT_LOADED, (state, { payload: { workout } }) => {
      // A workout that yields no key cannot be looked up again, so it is not stored.
      const key = templateKeyOf(workout);
      if (key === undefined) return;
      state.workoutTemplates[key] = workout;
      // The key just opened stands first in the list, so the pruning cannot remove the template
      // stored above.
      dropOldest(state, key);
    })
    .addCase(GENERATE_WORKOUT, (state, { payload }) => {
      // Replaces an earlier run under the same key, whose late save is then told apart by
      // `begunAt`.
      state.activeWorkouts[payload.templateId] = payload.active;
    })
    .addCase(REMOVE_ACTIVE_WORKOUT, (state, { payload }) => {
      // The template stays, so the workout can be started again without loading it.
      delete state.activeWorkouts[payload.templateId];
    })
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => {
      // Where both have a workout under one key, the one already in the store wins.
      // `openedWorkouts` is not extended, so a returned one whose key is not listed there outlasts
      // the next load only as one of the ten in progress.
      state.activeWorkouts = { ...payload.activeWorkouts, ...state.activeWorkouts };
    })
    .addCase(RESUME_WORKOUT, transition(resume))
    .addCase(RETURN_TO_WORKOUT, transition(returnTo))
    .addCase(COMPLETE_EXERCISE, transition(completeItem))
    .addCase(UPDATE_EXERCISE_IN_TEMPLATE, transition(enterValue))
    .addCase(REPLACE_EXERCISE_IN_TEMPLATE, transition(replaceItems))
    .addCase(
      PLAY_WORKOUT,
      setting(() => ({ isPlaying: true })),
    )
    .addCase(
      PAUSE_WORKOUT,
      setting(() => ({ isPlaying: false })),
    )
    .addCase(
      SAVE_WORKOUT_LOADED,
      // One that was restarted during the save is another workout.
      transition((active, { begunAt }) => (active.begunAt === begunAt ? { ...active, saved: true } : active)),
    )
    .addCase(
      SELECT_EXERCISE,
      setting(({ index }) => ({ selectedIndex: index })),
    )
    .addCase(
      SET_VIDEO_MODE_ACTIVE,
      setting(({ isActive }) => ({ videoModeActive: isActive })),
    );
}
