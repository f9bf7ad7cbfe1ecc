import { createAction, createReducer } from '@reduxjs/toolkit';
import type { BrpPayment } from '../booking/brp/reducer';
import type { CurrentWorkout } from '../logging/state';
import type { Sent } from '../once/reducer';
import type { ActiveWorkout } from '../player/items';
import { ACCOUNT_DELETED } from '../resets';

/** What a member would have to do again. */
export interface Unfinished {
  activeWorkouts: Partial<Record<string, ActiveWorkout>>;
  currentWorkout: CurrentWorkout | null;
  /** So that neither is stored twice. */
  unanswered: Sent[];
  /** So that what was paid for is neither deleted nor paid again. */
  orders: readonly BrpPayment[];
}

const nothing: Unfinished = { activeWorkouts: {}, currentWorkout: null, unanswered: [], orders: [] };

export const UNFINISHED_KEPT = createAction<Unfinished>('UNFINISHED_KEPT');
/** Each slice takes back what is its own. */
export const UNFINISHED_RETURNED = createAction<Unfinished>('UNFINISHED_RETURNED');
export const UNFINISHED_DROPPED = createAction('UNFINISHED_DROPPED');

/** Outlives a sign-out, until a member signs in. */
export const unfinishedReducer = createReducer(nothing, (builder) =>
  builder
    .addCase(UNFINISHED_KEPT, (_state, { payload }) => payload)
    .addCase(UNFINISHED_RETURNED, () => nothing)
    .addCase(UNFINISHED_DROPPED, () => nothing)
    .addCase(ACCOUNT_DELETED, () => nothing),
);
