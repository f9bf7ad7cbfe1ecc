import { createAction, isAnyOf, type UnknownAction } from '@reduxjs/toolkit';

export const LOGOUT = createAction('LOGOUT');

export const ACCOUNT_DELETED = createAction('ACCOUNT_DELETED');

/** Sent after a crash: it throws away what can be loaded again, so neither the sign-in nor what is not sent yet. */
export const CLEAR_STATE = createAction('CLEAR_STATE');

/** Every slice that holds a member's data ends with `.addMatcher(isReset, () => initialState)`. */
export const isReset = isAnyOf(LOGOUT, ACCOUNT_DELETED, CLEAR_STATE);

/** For a slice that also holds what can't be loaded again. After a crash, these fields stay. */
export const resetKeeping =
  <State extends object>(initialState: State, ...kept: (keyof State)[]) =>
  (state: State, action: UnknownAction): State =>
    CLEAR_STATE.match(action)
      ? { ...initialState, ...Object.fromEntries(kept.map((field) => [field, state[field]])) }
      : initialState;
