import { ResponseError } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import { onSessionEnd } from '@/api/session';
import type { RootState, Thunk } from '../types';
import { ANSWERED, SENT, type Trace } from './reducer';

/** What is on its way. Another one like it, sent before the answer, is no second try. */
const underWay = new Set<string>();

onSessionEnd(() => underWay.clear());

/** What an earlier try has left behind, when its answer was lost. */
export const traceOf = ({ once }: RootState, key: string): Trace | undefined =>
  underWay.has(key) ? undefined : once.unanswered.find((sent) => sent.key === key)?.trace;

export interface Listed {
  id?: number;
}

const textOf = (value: unknown) => String(value ?? '').trim();

/** Whether a record of the service can be what has left the trace. */
export const isLike = ({ fields, known }: Trace, record: Listed): boolean =>
  !known.includes(record.id ?? 0) &&
  Object.entries(fields).every(([name, value]) => textOf(record[name as keyof Listed]) === textOf(value));

/** Anything else, such as a timeout or a broken server, leaves open whether the work was done. */
export const isRefusal = (failure: Error): boolean => failure instanceof ResponseError && failure.status < 500;

/** Leaves a trace for the next try with this key, unless the service answers. */
export const leavingTrace =
  <Body>(key: string, trace: Trace, sending: Thunk<Outcome<Body>>): Thunk<Outcome<Body>> =>
  async (dispatch) => {
    dispatch(SENT({ key, trace }));
    underWay.add(key);
    const outcome = await dispatch(sending);
    underWay.delete(key);
    // A refused change leaves what is stored as it was.
    if (!outcome.error || (trace.id === undefined && isRefusal(outcome.payload))) dispatch(ANSWERED({ key }));
    return outcome;
  };
