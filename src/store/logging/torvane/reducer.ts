import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TorvaneActivityCategory } from '@/api/logging/torvaneRecords';
import { ACCOUNT_DELETED, LOGOUT } from '../../resets';

const initialState = { activityTypes: { categories: [] as TorvaneActivityCategory[] } };

export const TORVANE_ACTIVITY_TYPES_LOADED = createAction<{ categories: TorvaneActivityCategory[] }>(
  'TORVANE_ACTIVITY_TYPES_LOADED',
);
export const TORVANE_CLEAR_ACTIVITIES = createAction('TORVANE_CLEAR_ACTIVITIES');

export const torvaneReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(TORVANE_ACTIVITY_TYPES_LOADED, (state, { payload }) => {
      state.activityTypes = payload;
    })
    // Nothing here is kept on the device, so the clean-up after a crash has no business with it.
    .addMatcher(isAnyOf(TORVANE_CLEAR_ACTIVITIES, LOGOUT, ACCOUNT_DELETED), () => initialState);
});
