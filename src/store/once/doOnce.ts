import type { Outcome, RequestDescriptor } from '@/api/request';
import { outcomeOf } from '../sending';
import type { Thunk } from '../types';
import { leavingTrace, traceOf } from './traces';

interface Deed<Body> {
  /** Names it, as in "code SPRING". */
  key: string;
  request: RequestDescriptor<Body>;
  /** Whether the service refuses it for having been done. */
  isDone: (refusal: Error) => boolean;
  /** In place of the answer that was lost. */
  answer: Body;
}

/** For what the service does only once. After a try whose answer was lost, its refusal says that the try has worked. */
export const doOnce =
  <Body>({ key, request, isDone, answer }: Deed<Body>): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const wasTried = traceOf(getState(), key) !== undefined;
    const outcome = await dispatch(leavingTrace(key, { fields: {}, known: [] }, outcomeOf(request)));
    return outcome.error && wasTried && isDone(outcome.payload) ? { error: false, payload: answer } : outcome;
  };
