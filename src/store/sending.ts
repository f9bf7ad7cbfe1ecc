import { callApi } from '@/api/callApi';
import { isGone } from '@/api/ResponseError';
import type { Outcome, RequestDescriptor } from '@/api/request';
import { onSessionEnd } from '@/api/session';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { showFailure, type Tell, tellFailed, wantsRetry } from './dialogs';
import type { Thunk } from './types';

/** A request, or an action that sends one in its own way. `load` and `save` take either. */
export type Sendable<Body> = RequestDescriptor<Body> | Thunk<Outcome<Body>>;

/** Sends it, whichever of the two it is. */
export const outcomeOf =
  <Body>(request: Sendable<Body>): Thunk<Outcome<Body>> =>
  (dispatch) =>
    typeof request === 'function' ? dispatch(request) : callApi(dispatch, request);

const unended = new Set<object>();
onSessionEnd(() => unended.clear());

/** Whether anything is still being saved, or a failure has asked whether to try again. */
export const isSaving = (): boolean => unended.size > 0;

/** Until its end, `isSaving`. */
export const asSaving =
  <Result>(work: Thunk<Result>): Thunk<Result> =>
  async (dispatch) => {
    const ticket = {};
    unended.add(ticket);
    try {
      return await dispatch(work);
    } finally {
      unended.delete(ticket);
    }
  };

/** In place of a request that need not be sent. */
export const answered =
  <Body>(payload: Body): Thunk<Outcome<Body>> =>
  async () => ({ error: false, payload });

/** A deletion. It has worked as well when there is nothing left to delete: another device was first, or an answer was lost. */
export const deletion =
  <Body extends { result?: unknown }>(request: RequestDescriptor<Body>): Thunk<Outcome<{ result?: unknown }>> =>
  async (dispatch) => {
    const outcome = await dispatch(outcomeOf(request));
    return outcome.error && isGone(outcome.payload) ? { error: false, payload: {} } : outcome;
  };

/**
 * Offers "retry" after each failure that another try may mend. It resolves to the try that worked, or the last one once
 * the member gives up.
 */
export const offeringRetry =
  <Body>(
    request: Sendable<Body>,
    explain: (failure: Error) => string = () => strings('connection_error'),
  ): Thunk<Outcome<Body>> =>
  async (dispatch) => {
    for (;;) {
      const result = await dispatch(outcomeOf(request));
      if (!result.error) return result;
      const isLost = isGone(result.payload);
      if (isLost) showFailure(result.payload);
      if (isLost || !(await wantsRetry(explain(result.payload)))) return result;
    }
  };

/** Tells of a failure. Whoever has left the page by then can't press its button again, and is offered "retry". */
export const sendAndTell = <Body>(request: Sendable<Body>, tell: Tell): Thunk<Outcome<Body>> =>
  asSaving(async (dispatch) => {
    const { isOpen } = pageOnTop();
    for (;;) {
      const result = await dispatch(outcomeOf(request));
      if (!result.error) return result;
      const offersRetry = !isOpen() && !isGone(result.payload);
      if ((await tell(result.payload, offersRetry)) !== true) return result;
    }
  });

/**
 * The record as it stands, which an edit starts from: without it, old values would go back, and on a dead line the save
 * would only take as long again. A failure is told like that of the save. Null when the record is gone, which the save
 * will say.
 */
export const latestFrom =
  <Stored>(look: Thunk<Stored | null | undefined>): Thunk<Stored | null | undefined> =>
  async (dispatch) => {
    const request: Thunk<Outcome<Stored | null>> = async () => {
      const found = await dispatch(look);
      return found === undefined
        ? { error: true, payload: new Error('The record could not be read') }
        : { error: false, payload: found };
    };
    const { error, payload } = await dispatch(sendAndTell(request, tellFailed('connection_error')));
    return error ? undefined : payload;
  };
