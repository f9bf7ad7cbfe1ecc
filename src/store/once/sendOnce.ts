import { callApi } from '@/api/callApi';
import { ResponseError } from '@/api/ResponseError';
import { isRequestDescriptor, type Outcome, type RequestDescriptor } from '@/api/request';
import type { Thunk } from '../types';
import { ANSWERED, SENT, type Trace } from './reducer';

interface Listed {
  id?: number;
}

interface Creation<Body, Reply> {
  /** The same at every try, and at no other save. */
  key: string;
  trace: Trace;
  /** Where the service would show it, and the records there that can be it. */
  look: RequestDescriptor<Reply>;
  read: (reply: Reply) => readonly Listed[];
  /** With an id: how to bring what an earlier try has stored up to date, or the answer that was lost. */
  save: (storedId?: number) => RequestDescriptor<Body> | Body;
}

/** Anything else, such as a timeout or a broken server, leaves open whether it was stored. */
const isRefusal = (failure: Error) => failure instanceof ResponseError && failure.status < 500;

const textOf = (value: unknown) => String(value ?? '').trim();

const isTheOne = ({ fields, known, id }: Trace, record: Listed): boolean =>
  id === undefined
    ? !known.includes(record.id ?? 0) &&
      Object.entries(fields).every(([name, value]) => textOf(record[name as keyof Listed]) === textOf(value))
    : record.id === id;

/**
 * Sends what creates a record, but not twice: when the answer to an earlier try was lost, it first looks whether the
 * record is there. `load` and `save` take this in place of a request.
 */
export const sendOnce =
  <Body extends object, Reply>({ key, trace, look, read, save }: Creation<Body, Reply>): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const earlier = getState().once.unanswered.find((sent) => sent.key === key)?.trace;
    const list = earlier && (await callApi(dispatch, look));
    // Whoever cannot look must not send either.
    if (list?.error) return list;
    const id = earlier && list && read(list.payload).find((record) => isTheOne(earlier, record))?.id;

    const request = save(id);
    if (!isRequestDescriptor(request)) {
      dispatch(ANSWERED({ key }));
      return { error: false, payload: request };
    }
    dispatch(SENT({ key, trace: { ...trace, known: earlier?.known ?? trace.known, id } }));
    const result = await callApi(dispatch, request as RequestDescriptor<Body>);
    if (!result.error || isRefusal(result.payload)) dispatch(ANSWERED({ key }));
    return result;
  };
