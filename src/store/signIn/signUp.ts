/*
 * Signs up new members by email, Facebook or Apple, checks member codes and asks for a new
 * password. The three sign-ups take one path: a request for tokens, then the action that marks the
 * registration as done or failed, then the load of the user. Each resolves to whether the member
 * got in, and a refusal is told by looking up the answer's code in a table. The code form and the
 * password form share a smaller sender that needs no tokens. The email sign-up also remembers, for
 * as long as the app runs, the address of a try that ended unclear, so that a repeat can sign in
 * instead.
 */
import { callApi } from '@/api/callApi';
import { errorCodeOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import { AuthService } from '@/api/signIn/AuthService';
import type { Registration } from '@/api/signIn/records';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { requestAppleIdentity } from '@/platform/appleSignIn';
import type { Thunk } from '../types';
import { loadUserAndInitMetrics } from '../user/actions';
import {
  AUTH_FORGOT_PASSWORD_FAILED,
  AUTH_FORGOT_PASSWORD_LOADED,
  AUTH_FORGOT_PASSWORD_LOADING,
  AUTH_REGISTER_FAILED,
  AUTH_REGISTER_LOADED,
  AUTH_REGISTER_LOADING,
  AUTH_SIGNUP_CODE_FAILED,
  AUTH_SIGNUP_CODE_LOADED,
  AUTH_SIGNUP_CODE_LOADING,
} from './reducer';
import { forgotPasswordRefusals, type Refusals, registerRefusals, showRefusal, signupCodeRefusals } from './refusals';
import { requestTokens, type TokenOutcome } from './requestTokens';
import { loginWithFacebook } from './signIn';

const requestAccount = (details: Registration) => requestTokens(AuthService.register(details));

/** A Marvo member signs up either with where they live or with the member code that was accepted before. */
function marvoProof(code: string, association_id?: number, country?: string, postal_number?: string) {
  // Both are needed: a country without a postal number falls through to the code. With neither a
  // full address nor a code the result is undefined, and the caller then sends nothing.
  if (country && postal_number) return { association_id, country, postal_number };
  return code ? { code, association_id } : undefined;
}

/** Also where the member code has been used, which an earlier try may have done. */
const hasAccount = (code: number | undefined) => code !== undefined && (code in registerRefusals || code === 2045);

/** The address of a registration without an answer. */
let unanswered: string | undefined;

/** Creates an account, or opens the one that an earlier try has created without the app hearing of it. */
const createAccount =
  (email: string, password: string, proof: { association_id?: number }): Thunk<TokenOutcome> =>
  async (dispatch) => {
    const outcome = await dispatch(requestAccount({ email, password, ...proof }));
    // An outcome without a code, or with one outside the table, leaves it open whether the account
    // was made, so the address is remembered. A success forgets it.
    if (outcome.granted || !hasAccount(outcome.code)) {
      unanswered = outcome.granted ? undefined : email;
      return outcome;
    }
    // An address that is taken, with no unclear try for it before, belongs to an account made some
    // other way, so the refusal stands and no sign-in is tried.
    if (email !== unanswered) return outcome;
    const entry = isWL(MARVO)
      ? AuthService.loginMarvo(email, password, proof.association_id)
      : AuthService.login(email, password);
    const entered = await dispatch(requestTokens(entry));
    // When the sign-in fails too, the first outcome is returned, so that the member reads why the
    // registration was refused and not a message about a sign-in they never asked for.
    return entered.granted ? entered : outcome;
  };

export const register =
  (email: string, password: string, associationId?: number, country?: string, postalNumber?: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    dispatch(AUTH_REGISTER_LOADING({ email }));
    // The empty object counts as proof, so other editions go on to the request. Only a Marvo
    // sign-up can end up with undefined here.
    const proof = isWL(MARVO) ? marvoProof(getState().auth.signupCode, associationId, country, postalNumber) : {};
    const outcome = proof && (await dispatch(createAccount(email, password, proof)));
    // Without proof there is no outcome either: the registration is marked as failed, but there is
    // no code to show a message for.
    if (!outcome?.granted) {
      dispatch(AUTH_REGISTER_FAILED());
      if (outcome) showRefusal(outcome.code, registerRefusals);
      return false;
    }
    dispatch(AUTH_REGISTER_LOADED({ onboarding: true }));
    await dispatch(loadUserAndInitMetrics());
    return true;
  };

export const registerWithFacebook =
  (email: string, facebook_id: string, facebook_access_token: string, facebook_expires: number): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(AUTH_REGISTER_LOADING({ email }));
    const outcome = await dispatch(requestAccount({ facebook_id, facebook_access_token, facebook_expires, email }));
    if (!outcome.granted) {
      // Comes before the sign-in is tried, so the registration is marked as failed even where the
      // function then resolves to true.
      dispatch(AUTH_REGISTER_FAILED());
      // Someone who has an account already most likely meant to sign in to it.
      if (
        hasAccount(outcome.code) &&
        (await dispatch(loginWithFacebook(facebook_access_token, facebook_expires, false)))
      )
        return true;
      // Also reached when the sign-in to an existing account did not succeed. The message is then
      // still the one for the registration.
      showRefusal(outcome.code, registerRefusals);
      return false;
    }
    dispatch(AUTH_REGISTER_LOADED({ onboarding: true }));
    await dispatch(loadUserAndInitMetrics());
    return true;
  };

export const registerWithApple = (): Thunk<boolean> => async (dispatch) => {
  const identity = await requestAppleIdentity(['email', 'fullName']);
  // Nothing has been dispatched yet, so leaving here changes no state and shows no message.
  if (!identity) return false;
  // Apple gives the name only the first time a person authorizes the app, so both names can be
  // missing on a later try.
  const { token, givenName, familyName } = identity;
  const outcome = await dispatch(
    requestAccount({ apple_identity_token: token, firstname: givenName, lastname: familyName }),
  );
  if (!outcome.granted) {
    dispatch(AUTH_REGISTER_FAILED());
    showRefusal(outcome.code, registerRefusals);
    return false;
  }
  dispatch(AUTH_REGISTER_LOADED({ onboarding: true }));
  await dispatch(loadUserAndInitMetrics());
  return true;
};

/**
 * Sends one request, shows the refusal if it fails and resolves to whether it succeeded. The
 * loading, loaded and failed actions are left to the caller, as each form has its own.
 */
const sendForm =
  (descriptor: RequestDescriptor, refusals: Refusals): Thunk<boolean> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, descriptor);
    if (error) showRefusal(errorCodeOf(payload), refusals);
    return !error;
  };

export const signupCode =
  (code: string, association: number): Thunk<boolean> =>
  async (dispatch) => {
    // Taken before the request, because the member may have left the page by the time the answer
    // comes.
    const { isOnTop } = pageOnTop();
    dispatch(AUTH_SIGNUP_CODE_LOADING({ code }));
    const accepted = await dispatch(sendForm(AuthService.signupCode(code, association), signupCodeRefusals));
    dispatch(accepted ? AUTH_SIGNUP_CODE_LOADED({ code }) : AUTH_SIGNUP_CODE_FAILED());
    // An accepted code is stored in either case, but the next page opens only if the member is
    // still on the page that asked.
    if (accepted && isOnTop()) ReactNavigationActions.signupMarvo({ code, association });
    return accepted;
  };

export const forgotPassword =
  (email: string, associationId?: number): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(AUTH_FORGOT_PASSWORD_LOADING());
    const descriptor = isWL(MARVO)
      ? AuthService.forgotPasswordMarvo(email, associationId)
      : AuthService.forgotPassword(email);
    const sent = await dispatch(sendForm(descriptor, forgotPasswordRefusals));
    dispatch(sent ? AUTH_FORGOT_PASSWORD_LOADED() : AUTH_FORGOT_PASSWORD_FAILED());
    return sent;
  };
