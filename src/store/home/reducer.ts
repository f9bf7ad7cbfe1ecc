/*
 * Builds the reducer of the `home` slice out of the initial states and case functions of its
 * folders. An action first meets the case registered for its type, and then the matcher that
 * handles resets. The folders share one builder and one flat state, so key names and action types
 * must be unique across all of them: a repeated key would silently take the later folder's value,
 * and Redux Toolkit rejects a second case for the same type.
 */
import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { CLEAR_STATE, isReset } from '../resets';
import { addDiaryCases } from './diary/reducer';
import { initialDiaryState } from './diary/state';
import { addGamificationCases } from './gamification/reducer';
import { initialGamificationState } from './gamification/state';
import { addHubCases } from './hub/reducer';
import { initialHubState } from './hub/state';
import { addInboxCases } from './inbox/reducer';
import { initialInboxState } from './inbox/state';
import { addMeasurementCases } from './measurements/reducer';
import { initialMeasurementsState } from './measurements/state';
import { addStatisticsCases } from './statistics/reducer';
import { initialStatisticsState } from './statistics/state';
import { addUserCases } from './user/reducer';
import { initialUserState } from './user/state';
import { addWorkoutCases } from './workouts/reducer';
import { initialWorkoutsState } from './workouts/state';

// One flat slice. Each concern brings its keys and its cases from a folder of its own.
const initialState = {
  ...initialInboxState,
  ...initialMeasurementsState,
  ...initialStatisticsState,
  ...initialGamificationState,
  ...initialUserState,
  ...initialDiaryState,
  ...initialHubState,
  ...initialWorkoutsState,
};

/**
 * Inferred from the initial values, so a key has to be in a folder's initial state before a case
 * can use it.
 */
export type HomeState = typeof initialState;
export type HomeCases = ActionReducerMapBuilder<HomeState>;

export const homeReducer = createReducer(initialState, (builder) => {
  addInboxCases(builder);
  addMeasurementCases(builder);
  addStatisticsCases(builder);
  addGamificationCases(builder);
  addUserCases(builder);
  addDiaryCases(builder);
  addHubCases(builder);
  addWorkoutCases(builder);
  // Has to stay last, since Redux Toolkit accepts no `addCase` after `addMatcher`. `CLEAR_STATE`
  // carries the three workout keys over; the other resets drop them too.
  builder.addMatcher(isReset, ({ activeWorkouts, openedWorkouts, workoutTemplates }, action) =>
    CLEAR_STATE.match(action) ? { ...initialState, activeWorkouts, openedWorkouts, workoutTemplates } : initialState,
  );
});
