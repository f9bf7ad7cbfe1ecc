/*
 * Joins the calendar and the logging of workouts into one flat slice and resets both together.
 */
import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { addCalendarCases } from '../calendar/reducer';
import { initialCalendarState } from '../calendar/state';
import { addLoggingCases } from '../logging/reducer';
import { initialLoggingState } from '../logging/state';
import { CLEAR_STATE, isReset } from '../resets';

const initialState = { ...initialCalendarState, ...initialLoggingState };

export type TrainingState = typeof initialState;
export type TrainingCases = ActionReducerMapBuilder<TrainingState>;

export const trainingReducer = createReducer(initialState, (builder) => {
  addCalendarCases(builder);
  addLoggingCases(builder);
  // Each reset keeps the draft number, so counting goes on from there. The workout being logged
  // stays only on `CLEAR_STATE` and is null after other resets.
  builder.addMatcher(isReset, ({ currentWorkout, draftNumber }, action) => ({
    ...initialState,
    currentWorkout: CLEAR_STATE.match(action) ? currentWorkout : null,
    draftNumber,
  }));
});
