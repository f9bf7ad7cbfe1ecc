/*
 * Keeps the member's record from the chain's service, replaced whole by each load and emptied by a
 * reset.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { FendraUserRecord } from '@/api/fendra/FendraService';
import { isReset } from '../resets';

export const FENDRA_USER_LOADED = createAction<FendraUserRecord>('FENDRA_USER_LOADED');

/**
 * Empty until the first load, so readers must expect every field to be missing.
 */
const initialState = { fendraUser: {} as FendraUserRecord };

export const fendraPersistentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(FENDRA_USER_LOADED, (state, { payload }) => {
      state.fendraUser = payload;
    })
    .addMatcher(isReset, () => initialState),
);
