import { callApi } from '@/api/callApi';
import { forgetRequestsInFlight } from '@/api/fetchResult';
import { errorCodeOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import { inSession, onSessionEnd } from '@/api/session';
import { type TokenReply, tokensIn } from '@/api/signIn/records';
import { saveTokens } from '@/api/tokens';
import { strings } from '@/i18n/strings';
import { showMessage } from '../dialogs';
import type { Thunk } from '../types';
import { claim } from '../work';
import { AUTH_RESET_LOGGING_IN_STATE } from './reducer';

const WATCHDOG_MS = 15_000;

export type TokenOutcome = { granted: true } | { granted: false; code?: number };

const claimAttempt = () => claim(['signIn']);

/** Runs a sign-in or a registration, and stores the tokens that it brings. A failure counts until the next attempt. */
export const requestTokens =
  (descriptor: RequestDescriptor<TokenReply>, isNewest = claimAttempt()): Thunk<TokenOutcome> =>
  async (dispatch, getState) => {
    const wasSignedIn = getState().auth.isLoggedIn;
    const { error, payload } = await callApi(dispatch, descriptor);
    // A later attempt has worked meanwhile. This one has nothing more to say, and must not swap the account.
    if (!wasSignedIn && getState().auth.isLoggedIn) return new Promise(() => {});

    const tokens = error ? undefined : tokensIn(payload);
    if (!tokens && !isNewest()) return new Promise(() => {});
    if (!tokens) return { granted: false, code: error ? errorCodeOf(payload) : undefined };
    await inSession(saveTokens(tokens));
    return { granted: true };
  };

/** The same, but after a long silence the member is told, once, and may try again. A late answer still counts. */
export const requestTokensWatched =
  (descriptor: RequestDescriptor<TokenReply>): Thunk<TokenOutcome> =>
  async (dispatch, getState) => {
    const isNewest = claimAttempt();
    let isTold = false;
    const watchdog = setTimeout(() => {
      if (!isNewest() || !getState().auth.isLoggingIn) return;
      isTold = true;
      forgetRequestsInFlight();
      dispatch(AUTH_RESET_LOGGING_IN_STATE());
      showMessage(strings('start.errors.title'), strings('connection_error'));
    }, WATCHDOG_MS);
    const stopListening = onSessionEnd(() => clearTimeout(watchdog));

    const outcome = await dispatch(requestTokens(descriptor, isNewest));
    clearTimeout(watchdog);
    stopListening();
    if (isTold && !outcome.granted && outcome.code === undefined) return new Promise(() => {});
    return outcome;
  };
