import { callApi } from '@/api/callApi';
import { isGone } from '@/api/ResponseError';
import { isRequestDescriptor, type Outcome, type RequestDescriptor } from '@/api/request';
import { outcomeOf, type Sendable } from '../sending';
import type { Thunk } from '../types';
import { ANSWERED, type Trace } from './reducer';
import { earlierTry, isLike, type Listed, leavingTrace } from './traces';

interface Creation<Body, Reply, Fields extends Trace['fields']> {
  /**
   * Names the try: by the opened form (`screenOnTop`), by a draft that outlives its form, or by what there is only one of.
   * Never by what is typed, which may change before the second try, and be the same in another form.
   */
  key: string;
  trace: Trace & { fields: Fields };
  /** Where the service would show it, perhaps by what the first try has sent. */
  look: RequestDescriptor<Reply> | ((first: Fields) => RequestDescriptor<Reply>);
  /** The records there that can be it. Whoever sees one on the page of the form, and sends the same again, means another. */
  read: (reply: Reply) => readonly Listed[];
  /** With the id of what an earlier try has stored: how to bring that up to date, or the answer that was lost. */
  save: (storedId?: number) => Sendable<Body> | Body;
  /**
   * For a page that stays open after what it saves: whether the member knows of the record that the first try has stored,
   * so that they mean another one.
   */
  isKnown?: (id: number, first: Fields) => boolean;
}

/**
 * Makes a creation idempotent: sends what creates a record, but not twice. When the answer to an earlier try was lost,
 * it first looks whether the record is there. `load` and `save` take this in place of a request.
 */
export const sendOnce =
  <Body extends object, Reply, Fields extends Trace['fields']>(
    creation: Creation<Body, Reply, Fields>,
  ): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const { key, trace, look, read, save, isKnown } = creation;
    const first = earlierTry(getState(), key);
    const earlier = first?.trace;
    let id = earlier?.id;
    if (earlier && id === undefined) {
      const list = await callApi(dispatch, typeof look === 'function' ? look(earlier.fields as Fields) : look);
      // Whoever cannot look must not send either.
      if (list.error) return list;
      id = read(list.payload).find((record) => isLike(earlier, record))?.id;
    }

    const anew = () => {
      dispatch(ANSWERED({ key, ticket: first?.ticket }));
      return dispatch(sendOnce(creation));
    };
    if (earlier && id !== undefined && isKnown?.(id, earlier.fields as Fields)) return anew();

    const request = save(id);
    if (typeof request !== 'function' && !isRequestDescriptor(request)) {
      dispatch(ANSWERED({ key, ticket: first?.ticket, id }));
      return { error: false, payload: request };
    }
    const left = id === undefined ? { ...trace, known: earlier?.known ?? trace.known } : { ...trace, ...earlier, id };
    const outcome = await dispatch(leavingTrace(key, left, outcomeOf(request as Sendable<Body>)));
    if (id === undefined || !outcome.error || !isGone(outcome.payload)) return outcome;
    // It has been deleted since.
    return anew();
  };
