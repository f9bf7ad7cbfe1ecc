import { createAction, createReducer } from '@reduxjs/toolkit';
import { ACCOUNT_DELETED, LOGOUT } from '../../resets';

export const SET_LATEST_SYNC = createAction<string>('SET_LATEST_SYNC');
export const SET_IS_SYNCING = createAction<boolean>('SET_IS_SYNCING');

const initialState = {
  /** When steps were last sent, as the phone's own "YYYY-MM-DD HH:mm". */
  latestSync: null as string | null,
  syncing: false,
};

export const healthkitReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SET_LATEST_SYNC, (state, { payload }) => {
      state.latestSync = payload;
    })
    .addCase(SET_IS_SYNCING, (state, { payload }) => {
      state.syncing = payload;
    })
    // The steps are the phone's, whoever signs in next. A sync that was under way never ends.
    .addCase(LOGOUT, (state) => {
      state.syncing = false;
    })
    .addCase(ACCOUNT_DELETED, () => initialState),
);
