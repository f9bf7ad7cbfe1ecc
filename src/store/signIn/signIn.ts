/*
 * Signs a member in by password, Facebook, Apple or authorization code. Each way requests tokens;
 * a refusal ends the loading state, shows an alert and gives false, while success marks the state
 * as signed in, loads the user and gives true. Tokens are saved before an outcome is granted, so
 * the user load can use them. An attempt that a later one has overtaken may never settle, and then
 * nothing after its await runs.
 */
import { AuthService } from '@/api/signIn/AuthService';
import type { AssociationRecord } from '@/api/signIn/records';
import { BREKKO, MARVO } from '@/config/editions';
import { hasChainBookings } from '@/config/hasChainBookings';
import { isWL } from '@/config/isWL';
import { requestAppleIdentity } from '@/platform/appleSignIn';
import { trackEvent } from '@/platform/reports';
import { getBrpCredentials } from '../booking/brp/credentials';
import { loadFiltersFromAttrs } from '../booking/chain/classFilter';
import type { Thunk } from '../types';
import { loadUserAndInitMetrics } from '../user/actions';
import {
  AUTH_LOGIN_FAILED,
  AUTH_LOGIN_LOADED,
  AUTH_LOGIN_LOADING,
  AUTH_REGISTER_FAILED,
  AUTH_REGISTER_LOADED,
  AUTH_REGISTER_LOADING,
} from './reducer';
import { authCodeRefusals, passwordRefusals, showRefusal, socialRefusals } from './refusals';
import { requestTokens, requestTokensWatched } from './requestTokens';

export const login =
  (email: string, password: string, association?: AssociationRecord): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(AUTH_LOGIN_LOADING({ email }));
    const descriptor = isWL(MARVO)
      ? AuthService.loginMarvo(email, password, association?.id)
      : AuthService.login(email, password);
    const outcome = await dispatch(requestTokensWatched(descriptor));
    if (!outcome.granted) {
      dispatch(AUTH_LOGIN_FAILED());
      showRefusal(outcome.code, passwordRefusals);
      return false;
    }
    // Comes before the user load because it marks the member as a stranger until their record
    // arrives. The other way round, it would undo what the record had told.
    dispatch(AUTH_LOGIN_LOADED({ association }));
    // Not awaited: the sign-in does not wait for the filters.
    if (hasChainBookings) void dispatch(loadFiltersFromAttrs());
    await dispatch(loadUserAndInitMetrics());
    return true;
  };

export const loginWithFacebook =
  (accessToken: string, expires: number, showAlerts = true): Thunk<boolean> =>
  async (dispatch) => {
    // No address is known here, so the one from an earlier attempt is cleared.
    dispatch(AUTH_LOGIN_LOADING({ email: '' }));
    const outcome = await dispatch(requestTokensWatched(AuthService.loginFacebook(accessToken, expires)));
    if (!outcome.granted) {
      dispatch(AUTH_LOGIN_FAILED());
      // With `showAlerts` off, the returned false is all that the caller learns of a refusal.
      if (showAlerts) showRefusal(outcome.code, socialRefusals);
      return false;
    }
    dispatch(AUTH_LOGIN_LOADED({}));
    await dispatch(loadUserAndInitMetrics());
    return true;
  };

export const loginWithApple = (): Thunk<boolean> => async (dispatch) => {
  const identity = await requestAppleIdentity(['email']);
  // Nothing has been dispatched yet, so without an identity there is no state to reset.
  if (!identity) return false;
  const outcome = await dispatch(requestTokens(AuthService.loginApple(identity.token)));
  if (!outcome.granted) {
    dispatch(AUTH_REGISTER_FAILED());
    showRefusal(outcome.code, socialRefusals);
    return false;
  }
  dispatch(AUTH_LOGIN_LOADED({}));
  await dispatch(loadUserAndInitMetrics());
  return true;
};

/** Ends a sign-in or sign-up that the member did on the Brekko ID pages. */
export const loginWithAuthCode =
  (code: string, registering = false): Thunk<boolean> =>
  async (dispatch) => {
    dispatch((registering ? AUTH_REGISTER_LOADING : AUTH_LOGIN_LOADING)({ email: '' }));
    const outcome = await dispatch(requestTokensWatched(AuthService.loginAuthCode(code)));
    if (!outcome.granted) {
      dispatch(registering ? AUTH_REGISTER_FAILED() : AUTH_LOGIN_FAILED());
      showRefusal(outcome.code, authCodeRefusals);
      return false;
    }
    trackEvent('login', { method: 'authorization_code' });
    // Both actions mark the member as signed in; the one for a registration also starts the
    // onboarding.
    dispatch(registering ? AUTH_REGISTER_LOADED({ onboarding: true }) : AUTH_LOGIN_LOADED({}));
    if (isWL(BREKKO)) void dispatch(getBrpCredentials('brekkoid'));
    await dispatch(loadUserAndInitMetrics());
    return true;
  };
