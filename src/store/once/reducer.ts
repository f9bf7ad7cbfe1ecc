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
  /** Tells it from others with the same key, such as two equal comments that are under way together. */
  ticket?: string;
  trace: Trace;
}

const MOST_KEPT = 10;

const initialState = {
  unanswered: [] as Sent[],
  /** The diary's newest entries of this phone, which the diary may not have shown yet. */
  entries: [] as number[],
};

export const SENT = createAction<Sent>('ONCE_SENT');
export const ANSWERED = createAction<Omit<Sent, 'trace'> & { id?: number }>('ONCE_ANSWERED');
export const ENTRY_STORED = createAction<{ id: number }>('ONCE_ENTRY_STORED');

const others = (unanswered: Sent[], { key, ticket }: Omit<Sent, 'trace'>) =>
  unanswered.filter((sent) => sent.key !== key || sent.ticket !== ticket);

const knowing = ({ trace, ...sent }: Sent, id: number): Sent => ({
  ...sent,
  trace: { ...trace, known: [...trace.known, id] },
});

/** What was sent and has not been answered. It is saved, since the app may be closed while it waits. */
export const onceReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SENT, ({ unanswered, ...state }, { payload }) => ({
      ...state,
      unanswered: [payload, ...others(unanswered, payload)].slice(0, MOST_KEPT),
    }))
    .addCase(ANSWERED, ({ unanswered, ...state }, { payload }) => ({
      ...state,
      // What has been answered for is not what an equal one has left.
      unanswered: others(unanswered, payload).map((sent) =>
        sent.key === payload.key && payload.id !== undefined ? knowing(sent, payload.id) : sent,
      ),
    }))
    .addCase(ENTRY_STORED, (state, { payload }) => ({
      ...state,
      entries: [payload.id, ...state.entries].slice(0, MOST_KEPT),
    }))
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => ({
      ...state,
      unanswered: [...state.unanswered, ...payload.unanswered].slice(0, MOST_KEPT),
    }))
    .addMatcher(
      ({ type }) => type === LOGOUT.type || type === ACCOUNT_DELETED.type,
      () => initialState,
    ),
);
