/*
 * Holds one membership, which each load replaces whole and a reset puts back to its start.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Membership } from '@/api/studio/records';
import { isReset } from '../resets';

export const VDL_MEMBER_LOADED = createAction<Membership>('VDL_MEMBER_LOADED');

/**
 * Until a load succeeds, cardAccess reads 'no_access', so access is denied by default.
 */
const initialState = { membership: { cardAccess: 'no_access' } as Membership };

/** The member's place at a studio. */
export const vdlReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(VDL_MEMBER_LOADED, (state, { payload }) => ({ ...state, membership: payload }))
    .addMatcher(isReset, () => initialState),
);
