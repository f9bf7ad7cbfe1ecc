import { callApi } from '@/api/callApi';
import type { Outcome, RequestDescriptor } from '@/api/request';
import { answered } from '../sending';
import type { Thunk } from '../types';
import { trying } from './traces';

interface Deed<Reply> {
  /** Names it, as in "join group 7". */
  key: string;
  request: RequestDescriptor<{ result?: unknown }>;
  /** What shows whether it has been done. */
  look: RequestDescriptor<{ result: Reply }>;
  isDone: (reply: Reply) => boolean | undefined;
  /** Sent if it has: brings what was chosen with the first try up to date. */
  update?: RequestDescriptor<{ result?: unknown }>;
}

/** Does what can only be done once, such as joining, but not again when only the answer to an earlier try was lost. */
export const doOnce =
  <Reply>({ key, request, look, isDone, update }: Deed<Reply>): Thunk<Outcome<{ result?: unknown }>> =>
  (dispatch) =>
    dispatch(
      trying(key, async (first, send) => {
        const seen = first && (await callApi(dispatch, look));
        // Whoever cannot look must not send either.
        if (seen?.error) return seen;
        return send({ fields: {} }, seen && isDone(seen.payload.result) ? (update ?? answered({})) : request);
      }),
    );
