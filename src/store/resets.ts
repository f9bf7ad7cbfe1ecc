import { createAction, isAnyOf } from '@reduxjs/toolkit';

export const LOGOUT = createAction('LOGOUT');

export const ACCOUNT_DELETED = createAction('ACCOUNT_DELETED');

/** Sent after a crash: it throws away the member's data, but not the sign-in. */
export const CLEAR_STATE = createAction('CLEAR_STATE');

/** Every slice that holds a member's data ends with `.addMatcher(isReset, () => initialState)`. */
export const isReset = isAnyOf(LOGOUT, ACCOUNT_DELETED, CLEAR_STATE);
