import { callApi } from '@/api/callApi';
import { isRequestDescriptor, type Outcome, type RequestDescriptor } from '@/api/request';
import { type Sendable, send } from '../sending';
import type { Thunk } from '../types';
import { ANSWERED, type Trace } from './reducer';
import { leavingTrace, traceOf } from './traces';

interface Listed {
  id?: number;
}

interface Creation<Body, Reply, Found extends Listed> {
  /**
   * Names the try: by the opened form (`screenOnTop`), by a draft that outlives its form, or by what there is only one of.
   * Never by what is typed, which may change before the second try, and be the same in another form.
   */
  key: string;
  trace: Trace;
  /** Where the service would show it, and the records there that can be it: none that the page of the form shows too. */
  look: RequestDescriptor<Reply>;
  read: (reply: Reply) => readonly Found[];
  /** With what an earlier try has stored: how to bring it up to date, or the answer that was lost. */
  save: (storedId?: number, stored?: Found) => Sendable<Body> | Body;
}

const textOf = (value: unknown) => String(value ?? '').trim();

const isLike = ({ fields, known }: Trace, record: Listed): boolean =>
  !known.includes(record.id ?? 0) &&
  Object.entries(fields).every(([name, value]) => textOf(record[name as keyof Listed]) === textOf(value));

/**
 * Makes a creation idempotent: sends what creates a record, but not twice. When the answer to an earlier try was lost,
 * it first looks whether the record is there. `load` and `save` take this in place of a request.
 */
export const sendOnce =
  <Body extends object, Reply, Found extends Listed>(creation: Creation<Body, Reply, Found>): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const { key, trace, look, read, save } = creation;
    const earlier = traceOf(getState(), key);
    const list = earlier && (await callApi(dispatch, look));
    // Whoever cannot look must not send either.
    if (list?.error) return list;
    const records = list ? read(list.payload) : [];
    const stored =
      earlier &&
      (records.find(({ id }) => id !== undefined && id === earlier.id) ??
        records.find((record) => isLike(earlier, record)));

    const request = save(stored?.id, stored);
    if (typeof request !== 'function' && !isRequestDescriptor(request)) {
      dispatch(ANSWERED({ key }));
      return { error: false, payload: request };
    }
    const known = earlier?.known ?? trace.known;
    return dispatch(leavingTrace(key, { ...trace, known, id: stored?.id }, send(request as Sendable<Body>)));
  };
