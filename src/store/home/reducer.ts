import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';
import { addBusyCases } from './busy';
import { addUserCases } from './user/reducer';
import { initialUserState, userBusy } from './user/state';

// One flat slice. Each concern brings its keys, its busy flags and its cases from a folder of its own.
const initialState = {
  ...initialUserState,
};

export const homeBusy = {
  ...userBusy,
};

export type HomeState = typeof initialState;
export type HomeCases = ActionReducerMapBuilder<HomeState>;

export const homeReducer = createReducer(initialState, (builder) => {
  addBusyCases(builder);
  addUserCases(builder);
  builder.addMatcher(isReset, () => initialState);
});
