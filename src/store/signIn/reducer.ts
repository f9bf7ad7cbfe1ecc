import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { isAccepted } from '@/api/request';
import type { AssociationRecord } from '@/api/signIn/records';
import { LOGOUT } from '../resets';

export const AUTH_LOGIN_LOADING = createAction<{ email: string }>('AUTH_LOGIN_LOADING');
export const AUTH_LOGIN_LOADED = createAction<{ association?: AssociationRecord }>('AUTH_LOGIN_LOADED');
export const AUTH_LOGIN_FAILED = createAction('AUTH_LOGIN_FAILED');
export const AUTH_LOGIN_LATER = createAction('AUTH_LOGIN_LATER');
export const AUTH_RESET_LOGGING_IN_STATE = createAction('AUTH_RESET_LOGGING_IN_STATE');
export const AUTH_REGISTER_LOADING = createAction<{ email: string }>('AUTH_REGISTER_LOADING');
export const AUTH_REGISTER_LOADED = createAction<{ onboarding: boolean }>('AUTH_REGISTER_LOADED');
export const AUTH_REGISTER_FAILED = createAction('AUTH_REGISTER_FAILED');
export const AUTH_SIGNUP_CODE_LOADING = createAction<{ code: string }>('AUTH_SIGNUP_CODE_LOADING');
export const AUTH_SIGNUP_CODE_LOADED = createAction<{ code: string }>('AUTH_SIGNUP_CODE_LOADED');
export const AUTH_SIGNUP_CODE_FAILED = createAction('AUTH_SIGNUP_CODE_FAILED');
export const AUTH_FORGOT_PASSWORD_LOADING = createAction('AUTH_FORGOT_PASSWORD_LOADING');
export const AUTH_FORGOT_PASSWORD_LOADED = createAction('AUTH_FORGOT_PASSWORD_LOADED');
export const AUTH_FORGOT_PASSWORD_FAILED = createAction('AUTH_FORGOT_PASSWORD_FAILED');
export const AUTH_START_ONBOARDING = createAction('AUTH_START_ONBOARDING');
export const AUTH_END_ONBOARDING = createAction('AUTH_END_ONBOARDING');
/** Sent once the user record of whoever signed in has come. */
export const AUTH_MEMBER_KNOWN = createAction<{ id: number }>('AUTH_MEMBER_KNOWN');
export const AUTH_DELETION_OPEN = createAction<boolean>('AUTH_DELETION_OPEN');
export const AUTH_SET_SWITCH = createAction<{ name: DeveloperSwitch; on: boolean }>('AUTH_SET_SWITCH');

type DeveloperSwitch = 'experimentalFeatures' | 'fendraStagingAPI' | 'pelnoDebug';

export const authAtRest = { isLoggingIn: false };

const initialState = {
  ...authAtRest,
  isLoggedIn: false,
  /** Looking around without an account. */
  isLoginLaterMode: false,
  isOnboarding: false,
  /** Whose traces may be on the device. It outlives a sign-out. */
  memberId: null as number | null,
  /** Signed in, but no record has come yet that says as whom. */
  isStranger: false,
  /** The account may be gone: the member has sent its deletion, and no answer since says that the service knows them. */
  isDeletionOpen: false,
  /** Of the last attempt to sign in or up. */
  email: '',
  /** The Marvo member code that the service accepted. */
  signupCode: '',
  marvoAssociation: null as AssociationRecord | null,
  experimentalFeatures: false,
  fendraStagingAPI: false,
  pelnoDebug: false,
};

const signedIn = { isLoggedIn: true, isStranger: true, isLoggingIn: false, isLoginLaterMode: false };

export const authReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(AUTH_LOGIN_LOADED, (state, { payload }) => ({
      ...state,
      ...signedIn,
      marvoAssociation: payload.association ?? null,
    }))
    .addCase(AUTH_REGISTER_LOADED, (state, { payload }) => ({
      ...state,
      ...signedIn,
      isOnboarding: payload.onboarding,
    }))
    .addCase(AUTH_LOGIN_LATER, (state) => ({ ...state, isLoggedIn: false, isLoggingIn: false, isLoginLaterMode: true }))
    .addCase(AUTH_SIGNUP_CODE_LOADED, (state, { payload }) => ({ ...state, signupCode: payload.code }))
    .addCase(AUTH_START_ONBOARDING, (state) => ({ ...state, isOnboarding: true }))
    .addCase(AUTH_END_ONBOARDING, (state) => ({ ...state, isOnboarding: false }))
    .addCase(AUTH_SET_SWITCH, (state, { payload }) => ({ ...state, [payload.name]: payload.on }))
    .addCase(AUTH_MEMBER_KNOWN, (state, { payload }) => ({ ...state, memberId: payload.id, isStranger: false }))
    .addCase(AUTH_DELETION_OPEN, (state, { payload }) => ({ ...state, isDeletionOpen: payload }))
    .addCase(LOGOUT, ({ memberId }) => ({ ...initialState, memberId }))
    .addMatcher(isAnyOf(AUTH_LOGIN_LOADING, AUTH_REGISTER_LOADING), (state, { payload }) => ({
      ...state,
      isLoggingIn: true,
      email: payload.email,
    }))
    // A failure leaves `isLoggedIn` alone: it may be the late answer to an attempt before the one that worked.
    .addMatcher(isAnyOf(AUTH_LOGIN_FAILED, AUTH_REGISTER_FAILED, AUTH_RESET_LOGGING_IN_STATE), (state) => ({
      ...state,
      isLoggingIn: false,
    }))
    .addMatcher(isAccepted, (state) => {
      state.isDeletionOpen = false;
    }),
);
