import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NotationRecord } from '@/api/diary/records';
import type { ExecutionType } from '@/api/workouts/records';
import type { Day } from '@/lib/days';
import { CLEAR_STATE, isReset } from '../resets';
import type { CalendarRange } from './calendarDates';
import { type CurrentWorkout, initialTrainingState, type TrainingFlag, type TrainingState } from './state';

type Catalogues = Pick<TrainingState, 'activityTypes' | 'strengthExercises' | 'muscleGroups' | 'burnLevels' | 'icons'>;

export const SET_FLAG = createAction<{ flag: TrainingFlag; value: boolean }>('TRAINING_SET_FLAG');
export const UPDATE_CALENDAR = createAction<CalendarRange>('UPDATE_CALENDAR');
export const SHOULD_SET_CURRENT_DATE = createAction('SHOULD_SET_CURRENT_DATE');
export const SELECT_CALENDAR_DATE = createAction<{ selectedDate: Day }>('SELECT_CALENDAR_DATE');
export const DIARY_OVERVIEW_LOADED = createAction<Pick<TrainingState, 'diary'>>('DIARY_OVERVIEW_LOADED');
export const CALENDAR_NOTATIONS_LOADING = createAction<{ date: Day }>('CALENDAR_NOTATIONS_LOADING');
export const CALENDAR_NOTATIONS_LOADING_FAILED = createAction<{ date: Day }>('CALENDAR_NOTATIONS_LOADING_FAILED');
export const CALENDAR_NOTATIONS_LOADED = createAction<{ date: Day; calendarNotations: NotationRecord[] }>(
  'CALENDAR_NOTATIONS_LOADED',
);
export const CATALOGUE_LOADED = createAction<Partial<Catalogues>>('TRAINING_CATALOGUE_LOADED');
export const TOGGLE_MUSCLE_GROUPS_EXPANDED = createAction('TRAINING_TOGGLE_MUSCLE_GROUPS_EXPANDED');
export const SAVING_WORKOUT = createAction('TRAINING_SAVING_WORKOUT');
export const WORKOUT_SAVED = createAction('TRAINING_WORKOUT_SAVED');
export const WORKOUT_SAVE_FAILED = createAction('TRAINING_WORKOUT_SAVE_FAILED');
export const CLEAR_CURRENT_WORKOUT = createAction('TRAINING_CLEAR_CURRENT_WORKOUT');
export const UPDATE_CURRENT_WORKOUT = createAction<{ workout: CurrentWorkout }>('TRAINING_UPDATE_CURRENT_WORKOUT');
export const SET_EXERCISE_LOGGER_MODE = createAction<{ mode: ExecutionType }>('TRAINING_SET_EXERCISE_LOGGER_MODE');

function saveHasCome(state: TrainingState, done: boolean, failed: boolean): void {
  state.savingWorkout = !done;
  state.savedWorkoutResult = { done, failed };
}

/** Several days may be loading; the spinner belongs to the one that was asked for last. */
function dayHasEnded(state: TrainingState, date: Day): void {
  if (date === state.lastDateLoading) state.notationsLoading = false;
}

export const trainingReducer = createReducer(initialTrainingState, (builder) => {
  builder
    .addCase(SET_FLAG, (state, { payload }) => {
      state[payload.flag] = payload.value;
    })
    .addCase(UPDATE_CALENDAR, (state, { payload }) => {
      state.dates = payload.dates;
      state.todayIndex = payload.todayIndex;
    })
    .addCase(SHOULD_SET_CURRENT_DATE, (state) => {
      state.setToToday = !state.setToToday;
    })
    .addCase(SELECT_CALENDAR_DATE, (state, { payload }) => {
      state.selectedDate = payload.selectedDate;
    })
    .addCase(DIARY_OVERVIEW_LOADED, (state, { payload }) => {
      state.diary = payload.diary;
    })
    .addCase(CALENDAR_NOTATIONS_LOADING, (state, { payload }) => {
      state.notationsLoading = true;
      state.lastDateLoading = payload.date;
    })
    .addCase(CALENDAR_NOTATIONS_LOADED, (state, { payload }) => {
      state.calendarNotations[payload.date] = payload.calendarNotations;
      dayHasEnded(state, payload.date);
    })
    .addCase(CALENDAR_NOTATIONS_LOADING_FAILED, (state, { payload }) => dayHasEnded(state, payload.date))
    .addCase(CATALOGUE_LOADED, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(TOGGLE_MUSCLE_GROUPS_EXPANDED, (state) => {
      state.muscleGroupsExpanded = !state.muscleGroupsExpanded;
    })
    .addCase(SAVING_WORKOUT, (state) => saveHasCome(state, false, false))
    .addCase(WORKOUT_SAVED, (state) => saveHasCome(state, true, false))
    .addCase(WORKOUT_SAVE_FAILED, (state) => saveHasCome(state, true, true))
    .addCase(CLEAR_CURRENT_WORKOUT, (state) => {
      state.currentWorkout = null;
    })
    .addCase(UPDATE_CURRENT_WORKOUT, (state, { payload }) => {
      state.currentWorkout = { ...state.currentWorkout, ...payload.workout };
    })
    .addCase(SET_EXERCISE_LOGGER_MODE, (state, { payload }) => {
      state.exerciseLoggerMode = payload.mode;
    })
    .addMatcher(isReset, ({ currentWorkout }, action) =>
      CLEAR_STATE.match(action) ? { ...initialTrainingState, currentWorkout } : initialTrainingState,
    );
});
