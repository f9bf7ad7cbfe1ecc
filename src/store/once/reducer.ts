import { createAction, createReducer } from '@reduxjs/toolkit';
import { ACCOUNT_DELETED, LOGOUT } from '../resets';
import { UNFINISHED_RETURNED } from '../unfinished/reducer';

/** How to recognise what was sent, in a list of the service. */
export interface Trace {
  /** What the record will show. */
  fields: Readonly<Record<string, string | number | null | undefined>>;
  /** The records that were there before it was sent. Where nobody could tell, nothing passes for what was sent. */
  before?: readonly number[];
  /** The lowest id of the list. Lower ones come to its first page when another record is deleted. */
  oldest?: number;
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
const MOST_BEFORE = 500;

const initialState = { unanswered: [] as Sent[] };

export const SENT = createAction<Sent>('ONCE_SENT');
export const ANSWERED = createAction<Omit<Sent, 'trace'> & { id?: number }>('ONCE_ANSWERED');

const others = (unanswered: Sent[], { key, ticket }: Omit<Sent, 'trace'>) =>
  unanswered.filter((sent) => sent.key !== key || sent.ticket !== ticket);

/** What has been answered for is not what another has left. More ids than can be kept are as good as none. */
const knowing = ({ trace, ...sent }: Sent, id: number): Sent => {
  const before = trace.before && [...trace.before, id];
  return { ...sent, trace: { ...trace, before: before && before.length <= MOST_BEFORE ? before : undefined } };
};

/** What was sent and has not been answered. It is saved, since the app may be closed while it waits. */
export const onceReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SENT, ({ unanswered }, { payload }) => ({
      unanswered: [payload, ...others(unanswered, payload)].slice(0, MOST_KEPT),
    }))
    .addCase(ANSWERED, ({ unanswered }, { payload: { id, ...answered } }) => ({
      unanswered: others(unanswered, answered).map((sent) => (id === undefined ? sent : knowing(sent, id))),
    }))
    .addCase(UNFINISHED_RETURNED, ({ unanswered }, { payload }) => ({
      unanswered: [...unanswered, ...payload.unanswered].slice(0, MOST_KEPT),
    }))
    .addMatcher(
      ({ type }) => type === LOGOUT.type || type === ACCOUNT_DELETED.type,
      () => initialState,
    ),
);
