import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { ACCOUNT_DELETED, isReset, LOGOUT } from './resets';
import type { RootState } from './types';

/** Names work that other screens than the one that began it show, or wait for. */
export interface BusyFlag {
  readonly name: string;
}

export const busyFlag = (name: string): BusyFlag => ({ name });

export const WORK_STARTED = createAction<BusyFlag>('WORK_STARTED');
export const WORK_ENDED = createAction<BusyFlag & { failed: boolean }>('WORK_ENDED');

/** Counts what is under way, since two loads may overlap. It is never saved: after a restart nothing is. */
export const busyReducer = createReducer({} as Partial<Record<string, number>>, (builder) =>
  builder
    .addCase(WORK_STARTED, (state, { payload: { name } }) => {
      state[name] = (state[name] ?? 0) + 1;
    })
    .addCase(WORK_ENDED, (state, { payload: { name } }) => {
      const left = (state[name] ?? 0) - 1;
      if (left > 0) state[name] = left;
      else delete state[name];
    })
    // Work that a sign-out cuts short never ends.
    .addMatcher(isAnyOf(LOGOUT, ACCOUNT_DELETED), () => ({})),
);

/** What failed when it was last tried, so that an empty list does not pass for one that has no entries. */
export const failedReducer = createReducer({} as Partial<Record<string, true>>, (builder) =>
  builder
    .addCase(WORK_ENDED, (state, { payload: { name, failed } }) => {
      if (failed) state[name] = true;
      else delete state[name];
    })
    .addMatcher(isReset, () => ({})),
);

/** Whether any of these failed the last time. */
export const hasFailed = ({ failed }: RootState, ...flags: BusyFlag[]): boolean =>
  flags.some(({ name }) => name in failed);

/** Whether any of these is under way. */
export const isBusy = ({ busy }: RootState, ...flags: BusyFlag[]): boolean => flags.some(({ name }) => name in busy);
