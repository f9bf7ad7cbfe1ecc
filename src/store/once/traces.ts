import { nanoid } from '@reduxjs/toolkit';
import { ResponseError } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import { onSessionEnd } from '@/api/session';
import { numberOf } from '@/lib/numbers';
import type { RootState, Thunk } from '../types';
import { ANSWERED, SENT, type Sent, type Trace } from './reducer';

/** What is on its way. Another one like it, sent before the answer, is no second try. */
const underWay = new Set<string>();

onSessionEnd(() => underWay.clear());

const nameOf = ({ key, ticket }: Omit<Sent, 'trace'>) => `${key} ${ticket}`;

/** An earlier try whose answer was lost. */
export const earlierTry = ({ once }: RootState, key: string): Sent | undefined =>
  once.unanswered.find((sent) => sent.key === key && !underWay.has(nameOf(sent)));

/** What an earlier try has left behind, when its answer was lost. */
export const traceOf = (state: RootState, key: string): Trace | undefined => earlierTry(state, key)?.trace;

export interface Listed {
  id?: number;
}

const textOf = (value: unknown) => String(value ?? '').trim();

/** A service may round what it was sent, such as 68.0388 kg. */
function isAlike(sent: unknown, shown: unknown): boolean {
  const [one, other] = [numberOf(sent), numberOf(shown)];
  return textOf(sent) === textOf(shown) || (one !== undefined && other !== undefined && Math.abs(one - other) < 0.06);
}

/** Whether a record of the service can be what has left the trace. */
export const isLike = ({ fields, known }: Trace, record: Listed): boolean =>
  !known.includes(record.id ?? 0) &&
  Object.entries(fields).every(([name, value]) => isAlike(value, record[name as keyof Listed]));

/** Anything else, such as a timeout or a broken server, leaves open whether the work was done. */
export const isRefusal = (failure: Error): boolean => failure instanceof ResponseError && failure.status < 500;

const idIn = (reply: unknown) => numberOf((reply as { result?: { id?: unknown } } | undefined)?.result?.id);

/** Leaves a trace for the next try with this key, unless the service answers. It takes the place of the earlier try's. */
export const leavingTrace =
  <Body>(key: string, trace: Trace, sending: Thunk<Outcome<Body>>): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const { ticket } = earlierTry(getState(), key) ?? { ticket: nanoid() };
    const name = nameOf({ key, ticket });
    dispatch(SENT({ key, ticket, trace }));
    underWay.add(name);
    const outcome = await dispatch(sending);
    underWay.delete(name);
    // A refused change leaves what is stored as it was.
    if (!outcome.error) dispatch(ANSWERED({ key, ticket, id: idIn(outcome.payload) }));
    else if (trace.id === undefined && isRefusal(outcome.payload)) dispatch(ANSWERED({ key, ticket }));
    return outcome;
  };
