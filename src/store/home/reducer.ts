import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { CLEAR_STATE, isReset } from '../resets';
import { addBusyCases } from './busy';
import { codesBusy } from './codes/state';
import { addDiaryCases } from './diary/reducer';
import { diaryBusy, initialDiaryState } from './diary/state';
import { addGamificationCases } from './gamification/reducer';
import { gamificationBusy, initialGamificationState } from './gamification/state';
import { addHubCases } from './hub/reducer';
import { hubBusy, initialHubState } from './hub/state';
import { importsBusy } from './imports/state';
import { addInboxCases } from './inbox/reducer';
import { inboxBusy, initialInboxState } from './inbox/state';
import { addMeasurementCases } from './measurements/reducer';
import { initialMeasurementsState, measurementsBusy } from './measurements/state';
import { addStatisticsCases } from './statistics/reducer';
import { initialStatisticsState, statisticsBusy } from './statistics/state';
import { addUserCases } from './user/reducer';
import { initialUserState, userBusy } from './user/state';
import { addWorkoutCases } from './workouts/reducer';
import { initialWorkoutsState, workoutsBusy } from './workouts/state';

// One flat slice. Each concern brings its keys, its busy flags and its cases from a folder of its own.
const initialState = {
  ...codesBusy,
  ...importsBusy,
  ...initialInboxState,
  ...initialMeasurementsState,
  ...initialStatisticsState,
  ...initialGamificationState,
  ...initialUserState,
  ...initialDiaryState,
  ...initialHubState,
  ...initialWorkoutsState,
};

export const homeBusy = {
  ...codesBusy,
  ...importsBusy,
  ...inboxBusy,
  ...measurementsBusy,
  ...statisticsBusy,
  ...gamificationBusy,
  ...userBusy,
  ...diaryBusy,
  ...hubBusy,
  ...workoutsBusy,
};

export type HomeState = typeof initialState;
export type HomeCases = ActionReducerMapBuilder<HomeState>;

export const homeReducer = createReducer(initialState, (builder) => {
  addBusyCases(builder);
  addInboxCases(builder);
  addMeasurementCases(builder);
  addStatisticsCases(builder);
  addGamificationCases(builder);
  addUserCases(builder);
  addDiaryCases(builder);
  addHubCases(builder);
  addWorkoutCases(builder);
  builder.addMatcher(isReset, ({ activeWorkouts, workoutTemplates }, action) =>
    CLEAR_STATE.match(action) ? { ...initialState, activeWorkouts, workoutTemplates } : initialState,
  );
});
