import { createAction, createReducer } from '@reduxjs/toolkit';
import { ACCOUNT_DELETED, LOGOUT } from '../resets';
import { UNFINISHED_RETURNED } from '../unfinished/reducer';

/** How to recognise what was sent, in a list of the service. */
export interface Trace {
  /** What the record will show. */
  fields: Readonly<Record<string, string | number | null | undefined>>;
  /** The records that were there before, which look alike but are others. */
  known: readonly number[];
  /** Everything that was typed, where the record does not show all of it. */
  typed?: string;
  /** Set once it has been found. */
  id?: number;
}

export interface Sent {
  key: string;
  trace: Trace;
}

const MOST_KEPT = 10;

export const SENT = createAction<Sent>('ONCE_SENT');
export const ANSWERED = createAction<{ key: string }>('ONCE_ANSWERED');

/** What was sent and has not been answered. It is saved, since the app may be closed while it waits. */
export const onceReducer = createReducer({ unanswered: [] as Sent[] }, (builder) =>
  builder
    .addCase(SENT, ({ unanswered }, { payload }) => ({
      unanswered: [payload, ...unanswered.filter(({ key }) => key !== payload.key)].slice(0, MOST_KEPT),
    }))
    .addCase(ANSWERED, ({ unanswered }, { payload }) => ({
      unanswered: unanswered.filter(({ key }) => key !== payload.key),
    }))
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => ({
      unanswered: [...state.unanswered, ...payload.unanswered].slice(0, MOST_KEPT),
    }))
    .addMatcher(
      ({ type }) => type === LOGOUT.type || type === ACCOUNT_DELETED.type,
      () => ({ unanswered: [] }),
    ),
);
