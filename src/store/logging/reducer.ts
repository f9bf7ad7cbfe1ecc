/*
 * Holds the training slice's cases for logging: catalogues, video flag, logger mode and the
 * workout being edited. A clear empties that workout and raises draftNumber, the next update also
 * becomes openedWorkout, and later ones are laid over the current workout alone. A save hands its
 * draft number to the clear, so a late answer can't remove a workout begun meanwhile.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ExecutionType } from '@/api/workouts/records';
import type { TrainingCases, TrainingState } from '../slices/training';
import { UNFINISHED_RETURNED } from '../unfinished/reducer';
import type { CurrentWorkout } from './state';

type Catalogues = Pick<TrainingState, 'activityTypes' | 'strengthExercises' | 'muscleGroups' | 'burnLevels' | 'icons'>;

export const CATALOGUE_LOADED = createAction<Partial<Catalogues>>('TRAINING_CATALOGUE_LOADED');
export const TOGGLE_MUSCLE_GROUPS_EXPANDED = createAction('TRAINING_TOGGLE_MUSCLE_GROUPS_EXPANDED');
/** With a number, only as long as the current workout is still that one. */
export const CLEAR_CURRENT_WORKOUT = createAction<{ draftNumber?: number }>('TRAINING_CLEAR_CURRENT_WORKOUT');
export const UPDATE_CURRENT_WORKOUT = createAction<{ workout: CurrentWorkout }>('TRAINING_UPDATE_CURRENT_WORKOUT');
export const VIDEO_STATE_CHANGED = createAction<{ isPlaying: boolean }>('TRAINING_VIDEO_STATE_CHANGED');
export const SET_EXERCISE_LOGGER_MODE = createAction<{ mode: ExecutionType }>('TRAINING_SET_EXERCISE_LOGGER_MODE');

export function addLoggingCases(builder: TrainingCases): void {
  builder
    .addCase(CATALOGUE_LOADED, (state, { payload }) => {
      // Each catalogue in the payload replaces the stored one whole; the others stay.
      Object.assign(state, payload);
    })
    .addCase(TOGGLE_MUSCLE_GROUPS_EXPANDED, (state) => {
      state.muscleGroupsExpanded = !state.muscleGroupsExpanded;
    })
    .addCase(CLEAR_CURRENT_WORKOUT, (state, { payload: { draftNumber = state.draftNumber } }) => {
      // Without a number the default makes both sides equal. A clear for draft 3 leaves 4, so a
      // second one for 3 does nothing.
      if (draftNumber !== state.draftNumber) return;
      state.currentWorkout = null;
      state.openedWorkout = null;
      state.draftNumber += 1;
    })
    .addCase(UPDATE_CURRENT_WORKOUT, (state, { payload }) => {
      // Has to come before currentWorkout is set, or the fields as first opened would not be
      // recorded.
      if (!state.currentWorkout) state.openedWorkout = payload.workout;
      state.currentWorkout = { ...state.currentWorkout, ...payload.workout };
    })
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => {
      // A workout that is already being edited wins over the returned one.
      state.currentWorkout ??= payload.currentWorkout;
    })
    .addCase(VIDEO_STATE_CHANGED, (state, { payload }) => {
      state.videoIsPlaying = payload.isPlaying;
    })
    .addCase(SET_EXERCISE_LOGGER_MODE, (state, { payload }) => {
      state.exerciseLoggerMode = payload.mode;
    });
}
