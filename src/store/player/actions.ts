/*
 * Turns what the member does in the player into actions on the store's home slice. A template is
 * fetched and stored under its key first; starting reads it back from there, expands it into steps
 * and stores the result as the active workout, which the remaining actions then change by the same
 * key. The clock is read here and sent along in the payload, so that the reducer's transitions
 * need not read it.
 */
import type { ExerciseEntry, WorkoutTemplate } from '@/api/workouts/records';
import { GetTemplateService } from '@/api/workouts/templateServices';
import { strings } from '@/i18n/strings';
import { lockToPortrait, unlockOrientation } from '@/platform/orientation';
import { confirm, type Tell } from '../dialogs';
import type { SyncThunk, Thunk } from '../types';
import { loadOne } from '../work';
import { generateWorkoutFormat } from './generateWorkoutFormat';
import type { EnteredField, EnteredValue } from './items';
import {
  COMPLETE_EXERCISE,
  GENERATE_WORKOUT,
  PAUSE_WORKOUT,
  PLAY_WORKOUT,
  REMOVE_ACTIVE_WORKOUT,
  REPLACE_EXERCISE_IN_TEMPLATE,
  RESUME_WORKOUT,
  RETURN_TO_WORKOUT,
  SELECT_EXERCISE,
  SET_VIDEO_MODE_ACTIVE,
  UPDATE_EXERCISE_IN_TEMPLATE,
  WORKOUT_LOADED,
} from './reducer';
import { selectActiveWorkout, selectWorkoutTemplate } from './selectors';
import { isPlan, type TemplateKey } from './state';
import { openSetsLike } from './transitions';

/**
 * Starting copies the template into the active workout, `saved: false` included, and `isOngoing`
 * rejects one that is marked as saved.
 */
export const putWorkoutTemplateInState = (template: WorkoutTemplate) =>
  WORKOUT_LOADED({ workout: { ...template, saved: false } });

export const loadWorkoutTemplate = (id: TemplateKey, tell?: Tell) =>
  loadOne({ request: GetTemplateService.workout(id), loaded: putWorkoutTemplateInState, tell });

/** Starts a loaded workout from the beginning, and discards any progress in it. */
export const newWorkoutFormat =
  (templateId: TemplateKey): SyncThunk =>
  (dispatch, getState) => {
    // Without a loaded template the format has no steps and no selected index, yet an active
    // workout is still stored under the key.
    const template = selectWorkoutTemplate(getState(), templateId) ?? {};
    // One reading serves both fields: `start_time_millis` moves forward on resume, while `begunAt`
    // stays as it is and identifies this run when a save reports back.
    const begunAt = Date.now();
    const start = { begunAt, isPlaying: false, videoModeActive: false, start_time_millis: begunAt };
    // The order of the spreads matters: the generated steps replace a `workout` that came with the
    // template, and the fresh start values override both.
    dispatch(GENERATE_WORKOUT({ templateId, active: { ...template, ...generateWorkoutFormat(template), ...start } }));
  };

/** Of a plan, the page that it is resumed from: the one that it was begun from may be over. */
export const resumeWorkout =
  (templateId: TemplateKey): SyncThunk =>
  (dispatch, getState) => {
    const opened = selectWorkoutTemplate(getState(), templateId);
    const plan = opened && isPlan(opened) ? opened : undefined;
    dispatch(RESUME_WORKOUT({ templateId, plan, now: Date.now() }));
  };

export const returnToWorkout = (templateId: TemplateKey, leftAt: number) =>
  RETURN_TO_WORKOUT({ templateId, leftAt, now: Date.now() });
export const playWorkout = (templateId: TemplateKey) => PLAY_WORKOUT({ templateId });
export const pauseWorkout = (templateId: TemplateKey) => PAUSE_WORKOUT({ templateId });
export const removeActiveWorkout = (templateId: TemplateKey) => REMOVE_ACTIVE_WORKOUT({ templateId });
export const selectExercise = (templateId: TemplateKey, index: number) => SELECT_EXERCISE({ templateId, index });

export const updateExerciseData = (templateId: TemplateKey, index: number, name: EnteredField, value: EnteredValue) =>
  UPDATE_EXERCISE_IN_TEMPLATE({ templateId, index, name, value });

export const completeExercise = (templateId: TemplateKey, index: number, completed: boolean, stopPlaying: boolean) =>
  COMPLETE_EXERCISE({ templateId, index, completed, stopPlaying, now: Date.now() });

/** When other sets of the exercise are still to do, the member chooses whether they are replaced too. */
export const replaceExercise =
  (templateId: TemplateKey, index: number, exercise: ExerciseEntry): Thunk =>
  async (dispatch, getState) => {
    const active = selectActiveWorkout(getState(), templateId);
    const item = active?.workout[index];
    // A rest, a timed lap or an index past the end has no exercise to replace, so the member is
    // asked nothing and nothing is dispatched.
    if (!active || item?.type !== 'exercise') return;
    const names = { from: item.exercise?.name ?? '', to: exercise.data.name ?? '' };
    // If the open sets are at 2 and 5 and `index` is 2, place 5 triggers the question. If 2 is the
    // only one, `all` is false without a dialog.
    const all =
      openSetsLike(active, index).some((place) => place !== index) &&
      (await confirm(strings('workout.replace_all_question'), strings('workout.replace_all_description', names), {
        yes: strings('workout.all'),
        no: strings('workout.just_this_one'),
      }));
    dispatch(REPLACE_EXERCISE_IN_TEMPLATE({ templateId, index, exercise, all }));
  };

export const setVideoModeActive =
  (templateId: TemplateKey, isActive: boolean): SyncThunk =>
  (dispatch) => {
    if (isActive) {
      unlockOrientation();
    } else {
      lockToPortrait();
      // Leaving video mode also pauses the workout, whereas entering it leaves `isPlaying` alone.
      dispatch(pauseWorkout(templateId));
    }
    dispatch(SET_VIDEO_MODE_ACTIVE({ templateId, isActive }));
  };
