import { callApi } from '@/api/callApi';
import { hasAnswered, isGone } from '@/api/ResponseError';
import type { Outcome, RequestDescriptor } from '@/api/request';
import { inSession } from '@/api/session';
import { isInFront, onAppStateChange } from '@/platform/appState';
import type { Sendable } from '../sending';
import type { RootState, Thunk } from '../types';
import type { Trace } from './reducer';
import { idsOf, isLeftBy, type Listed, trying } from './traces';

interface Creation<Body, Reply, Fields extends Trace['fields']> {
  /**
   * Names the try: by the opened form (`formOnTop`), by a draft that outlives its form, or by what there is only one of.
   * Never by what is typed, which may change before the second try, and be the same in another form.
   */
  key: string;
  /** What the record will show of it. */
  fields: Fields;
  /** Everything that was typed, where the record does not show all of it. */
  typed?: string;
  /** The list in which the service will show it. */
  look: (fields: Fields) => RequestDescriptor<Reply>;
  /** All records of that list. Where others' are among them, `fields` tell whose it is. */
  read: (reply: Reply) => readonly Listed[];
  /** With the id of what an earlier try has stored: how to bring that up to date, unless it is the same. */
  save: (storedId?: number, isSame?: boolean) => Sendable<Body>;
  /**
   * Whether the member has seen what the first try has stored, by the store as it was when they pressed. Whoever then
   * sends the same again means another one. "Retry" belongs to the first press.
   */
  hasSeen?: (id: number, state: RootState, first: Fields) => boolean | undefined;
  /** The form goes on with one that was left: the same again is no second one, although the first may be on show. */
  goesOn?: boolean;
}

/**
 * Sends what creates a record, but not twice when only the answer was lost. It looks each time before it sends, so that
 * a second try can tell what the first has stored from what was there before. Where nobody could tell, it rather stores
 * a double. `load` and `save` take this in place of a request.
 */
export function sendOnce<Body, Reply, Fields extends Trace['fields']>({
  key,
  fields,
  typed,
  look,
  read,
  save,
  hasSeen,
  goesOn,
}: Creation<Body, Reply, Fields>): Thunk<Outcome<Body>> {
  let atPress: RootState | undefined;
  return (dispatch, getState) => {
    atPress ??= getState();
    const state = atPress;
    const lookFor = (sent: Fields) => callApi(dispatch, look(sent));
    const tried = trying<Body>(key, async (first, send) => {
      const earlier = first?.fields as Fields;
      // Sent together, and where they are the same, as one request.
      const [there, here] = await Promise.all([first?.before && lookFor(earlier), lookFor(fields)]);
      // Whoever cannot look for the first must not send a second.
      if (there?.error) return there;
      // On a dead line, the save would only take as long again.
      if (here.error && !hasAnswered(here.payload)) return here;

      const found = first && there ? read(there.payload).filter((record) => isLeftBy(first, record)) : [{ ...first }];
      const isSame = first?.typed === typed && JSON.stringify(earlier) === JSON.stringify(fields);
      const id = idsOf(found).find((one) => (goesOn && isSame) || !hasSeen?.(one, state, earlier));
      if (first && id) {
        const outcome = await send({ ...first, before: undefined, id }, save(id, isSame));
        if (!outcome.error || !isGone(outcome.payload)) return outcome;
      }
      const before = here.error ? undefined : idsOf(read(here.payload));
      const trace = { fields, typed, before, oldest: before?.length ? Math.min(...before) : 0 };
      let wasLeft = false;
      const stopWatching = onAppStateChange((state) => {
        wasLeft ||= state === 'background';
      });
      const outcome = await send(trace, save());
      stopWatching();
      if (!wasLeft || !outcome.error || hasAnswered(outcome.payload)) return outcome;
      // A phone cuts the line of an app that is left, and the answer with it.
      await inSession(isInFront());
      const now = await lookFor(fields);
      const [arrived] = now.error ? [] : idsOf(read(now.payload).filter((record) => isLeftBy(trace, record)));
      return arrived ? send({ ...trace, before: undefined, id: arrived }, save(arrived, true)) : outcome;
    });
    return dispatch(tried);
  };
}
