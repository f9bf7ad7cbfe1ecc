/*
 * Builds the home slice out of the state and the cases of ten areas, which share one flat object.
 * An action runs the case that an area registered for it, and after that the matcher at the end,
 * which handles resets for all areas together. What a reset spares is therefore decided here and
 * not in the areas.
 */
import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { addExpectedCases, initialExpectedState } from '../challenges/expected';
import { addCoachingCases, initialCoachingState } from '../coaching/reducer';
import { addDiaryCases } from '../diary/reducer';
import { initialDiaryState } from '../diary/state';
import { addGamificationCases } from '../gamification/reducer';
import { initialGamificationState } from '../gamification/state';
import { addInboxCases } from '../inbox/reducer';
import { initialInboxState } from '../inbox/state';
import { addMeasurementCases } from '../me/measurements/reducer';
import { initialMeasurementsState } from '../me/measurements/state';
import { addWorkoutCases } from '../player/reducer';
import { initialWorkoutsState } from '../player/state';
import { CLEAR_STATE, isReset, resetKeeping } from '../resets';
import { addStatisticsCases } from '../statistics/reducer';
import { initialStatisticsState } from '../statistics/state';
import { addUserCases } from '../user/reducer';
import { initialUserState, withOnlyUnits } from '../user/state';
import { addHubCases } from '../workouts/hub/reducer';
import { initialHubState } from '../workouts/hub/state';

// One flat slice. Each concern brings its keys and its cases from its area's folder.
const initialState = {
  ...initialInboxState,
  ...initialMeasurementsState,
  ...initialStatisticsState,
  ...initialGamificationState,
  ...initialUserState,
  ...initialDiaryState,
  ...initialHubState,
  ...initialExpectedState,
  ...initialCoachingState,
  ...initialWorkoutsState,
};

/**
 * Inferred from the spreads, so a key added to an area's initial state shows up here by itself.
 * Two areas must not use the same key: the later spread would win without a warning.
 */
export type HomeState = typeof initialState;
export type HomeCases = ActionReducerMapBuilder<HomeState>;

/**
 * Redux Toolkit requires cases before matchers and allows one case for each action type, so an
 * area is added above the matcher and two areas cannot both add a case for the same action.
 */
export const homeReducer = createReducer(initialState, (builder) => {
  addInboxCases(builder);
  addMeasurementCases(builder);
  addStatisticsCases(builder);
  addGamificationCases(builder);
  addUserCases(builder);
  addDiaryCases(builder);
  addHubCases(builder);
  addExpectedCases(builder);
  addCoachingCases(builder);
  addWorkoutCases(builder);
  const workouts = ['activeWorkouts', 'openedWorkouts', 'workoutTemplates'] as const;
  const seen = ['challengeConsent', 'mainStreakInitiated', 'mainStreakDialogDisplayed'] as const;
  const reset = resetKeeping(initialState, ...workouts, ...seen);
  // The user goes back to the initial one on a reset, except on `CLEAR_STATE`, where the units
  // stay. For other resets the second spread adds nothing.
  builder.addMatcher(isReset, (state, action) => ({
    ...reset(state, action),
    ...(CLEAR_STATE.match(action) && { user: withOnlyUnits(state.user) }),
  }));
});
