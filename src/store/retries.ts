import { pause } from '@/api/session';
import type { Thunk } from './types';

const RETRIES = 3;
const RETRY_PAUSE_MS = 1000;
/** After a silence as long as this, the member rather decides for themselves. */
const SILENCE_MS = 10_000;

/** For what a screen cannot do without: tries up to three times more, a second apart. */
export const withRetries =
  <Result>(work: Thunk<Result>, retries = RETRIES): Thunk<Result> =>
  async (dispatch) => {
    const begun = Date.now();
    const result = await dispatch(work);
    if (result || retries === 0 || Date.now() - begun >= SILENCE_MS) return result;
    await pause(RETRY_PAUSE_MS);
    return dispatch(withRetries(work, retries - 1));
  };
