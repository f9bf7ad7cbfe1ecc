import { createAction, isAnyOf } from '@reduxjs/toolkit';

export const LOGOUT = createAction('LOGOUT');

export const ACCOUNT_DELETED = createAction('ACCOUNT_DELETED');

/** Sent after a crash: it throws away what can be loaded again, so neither the sign-in nor an unsaved workout. */
export const CLEAR_STATE = createAction('CLEAR_STATE');

/** Every slice that holds a member's data ends with `.addMatcher(isReset, () => initialState)`. */
export const isReset = isAnyOf(LOGOUT, ACCOUNT_DELETED, CLEAR_STATE);
