/*
 * Holds the actions on home workouts and the cases that apply them to the home state. Loaded
 * templates and active workouts are kept in two maps by template key. Most changes to an active
 * workout pass through `transition`, either with a function from `./transitions` or with the few
 * fields that `setting` lays over the record. Such a change does nothing when no workout is active
 * under its key, so a late action can't bring back one that was removed.
 */
import { createAction, original, type PayloadAction } from '@reduxjs/toolkit';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { HomeCases, HomeState } from '../reducer';
import type { ActiveWorkout } from './items';
import { type TemplateKey, templateKeyOf } from './state';
import {
  type Completion,
  completeItem,
  type Entry,
  enterValue,
  type Replacement,
  replaceItems,
  resume,
} from './transitions';

/**
 * The key says which active workout is meant, as several can be held at once.
 */
type Keyed<Payload = unknown> = Payload & { templateId: TemplateKey };

export const WORKOUT_LOADED = createAction<{ workout: WorkoutTemplate }>('HOME_WORKOUT_LOADED');
export const GENERATE_WORKOUT = createAction<Keyed<{ active: ActiveWorkout }>>('GENERATE_WORKOUT');
export const RESUME_WORKOUT = createAction<Keyed<{ now: number }>>('RESUME_WORKOUT');
export const PLAY_WORKOUT = createAction<Keyed>('PLAY_WORKOUT');
export const PAUSE_WORKOUT = createAction<Keyed>('PAUSE_WORKOUT');
export const SET_VIDEO_MODE_ACTIVE = createAction<Keyed<{ isActive: boolean }>>('SET_VIDEO_MODE_ACTIVE');
export const SELECT_EXERCISE = createAction<Keyed<{ index: number }>>('SELECT_EXERCISE');
export const COMPLETE_EXERCISE = createAction<Keyed<Completion>>('COMPLETE_EXERCISE');
export const UPDATE_EXERCISE_IN_TEMPLATE = createAction<Keyed<Entry>>('UPDATE_EXERCISE_IN_TEMPLATE');
export const REPLACE_EXERCISE_IN_TEMPLATE = createAction<Keyed<Replacement>>('REPLACE_EXERCISE_IN_TEMPLATE');
export const SAVE_WORKOUT_LOADED = createAction<Keyed>('SAVE_WORKOUT_LOADED');
export const REMOVE_ACTIVE_WORKOUT = createAction<Keyed>('REMOVE_ACTIVE_WORKOUT');

/** Runs a transition on the plain record: reading a long item list through the draft would wrap every item. */
const transition =
  <Payload>(change: (active: ActiveWorkout, payload: Payload) => ActiveWorkout) =>
  (state: HomeState, { payload }: PayloadAction<Keyed<Payload>>) => {
    // `original` gives the state from before this action, so `change` must return a new record and
    // leave the one it gets as it is.
    const active = original(state)?.activeWorkouts[payload.templateId];
    if (active) state.activeWorkouts[payload.templateId] = change(active, payload);
  };

/**
 * The fields are laid over a shallow copy: what they name is replaced whole, and the rest stays.
 * `PAUSE_WORKOUT` changes `isPlaying` and nothing else.
 */
const setting = <Payload>(fields: (payload: Payload) => Partial<ActiveWorkout>) =>
  transition<Payload>((active, payload) => ({ ...active, ...fields(payload) }));

export function addWorkoutCases(builder: HomeCases): void {
  builder
    .addCase(WORKOUT_LOADED, (state, { payload: { workout } }) => {
      const key = templateKeyOf(workout);
      // A template without a key has no place in the map and is dropped. Compared with undefined,
      // a key of 0 would still count.
      if (key !== undefined) state.workoutTemplates[key] = workout;
    })
    .addCase(GENERATE_WORKOUT, (state, { payload }) => {
      state.activeWorkouts[payload.templateId] = payload.active;
      // This flag is one for all workouts, not one per template, so a new workout starts with it
      // cleared.
      state.saveWorkoutLoading = false;
    })
    .addCase(REMOVE_ACTIVE_WORKOUT, (state, { payload }) => {
      delete state.activeWorkouts[payload.templateId];
      state.saveWorkoutLoading = false;
    })
    .addCase(RESUME_WORKOUT, transition(resume))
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
      setting(() => ({ saved: true })),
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
