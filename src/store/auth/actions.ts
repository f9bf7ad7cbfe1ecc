/*
 * Action creators for the sign-in state. Most of them wrap one reducer action, while `logout` and
 * `endOnboarding` also reach outside it, into the session, saved data, reports and navigation.
 */
import { savedCache } from '@/api/graphql/savedCache';
import { endSession } from '@/api/session';
import { clearTokens } from '@/api/tokens';
import { MARVO, PELNO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { setUserId, setUserProperty } from '@/platform/reports';
import { setBottomTab } from '../home/user/actions';
import { LOGOUT } from '../resets';
import type { SyncThunk, Thunk } from '../types';
import {
  AUTH_END_ONBOARDING,
  AUTH_LOGIN_LATER,
  AUTH_RESET_LOGGING_IN_STATE,
  AUTH_SET_SWITCH,
  AUTH_START_ONBOARDING,
} from './reducer';

export const logout = (): Thunk => async (dispatch) => {
  // Comes before the store is reset, so a question still open gets no answer that could act on the
  // emptied state.
  endSession();
  // Both removals start now but are awaited after the reset, so the store does not wait for them.
  // If either fails, the await throws and no navigation follows.
  const removed = Promise.all([clearTokens(), savedCache.remove()]);
  dispatch(LOGOUT());
  setUserId(null);
  setUserProperty('crewlift', null);
  await removed;
  if (isWL(MARVO)) ReactNavigationActions.marvoLanding();
  else ReactNavigationActions.login({ logOut: true });
};

export const loginLater = () => AUTH_LOGIN_LATER();

export const resetLoggingInState = () => AUTH_RESET_LOGGING_IN_STATE();

export const startOnboarding = () => AUTH_START_ONBOARDING();

export const endOnboarding = (): SyncThunk => (dispatch) => {
  // Set first, so whatever reacts to the end of onboarding finds the tab already chosen.
  if (isWL(PELNO)) dispatch(setBottomTab('discover'));
  dispatch(AUTH_END_ONBOARDING());
};

/**
 * Passing false turns the switch off, in spite of the name.
 */
export const enableExperimentalFeatures = (on = true) => AUTH_SET_SWITCH({ name: 'experimentalFeatures', on });

export const enableFendraStagingAPI = (on = true) => AUTH_SET_SWITCH({ name: 'fendraStagingAPI', on });

export const enablePelnoDebugMode = (on = true) => AUTH_SET_SWITCH({ name: 'pelnoDebug', on });
