import { savedCache } from '@/api/graphql/savedCache';
import { endSession } from '@/api/session';
import { clearTokens } from '@/api/tokens';
import { BREKKO, MARVO, PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { navigationRef } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { eraseAvatar, eraseMemberTraces } from '@/platform/memberTraces';
import { forgetPages } from '@/platform/pageMemory';
import { endPush } from '@/platform/push';
import { setUserId, setUserProperty } from '@/platform/reports';
import { ACCOUNT_DELETED, LOGOUT } from '../resets';
import type { SyncThunk, Thunk } from '../types';
import { keepUnfinished } from '../unfinished/actions';
import { setBottomTab } from '../user/actions';
import {
  AUTH_END_ONBOARDING,
  AUTH_LOGIN_LATER,
  AUTH_RESET_LOGGING_IN_STATE,
  AUTH_SET_SWITCH,
  AUTH_START_ONBOARDING,
} from './reducer';
import { selectIsMemberKnown } from './selectors';

export const logout = (): Thunk => async (dispatch, getState) => {
  endSession();
  endPush();
  const { isLoggedIn, isDeletionOpen } = getState().auth;
  // Of someone unknown, nobody could tell later whose they are.
  if (isDeletionOpen || (isLoggedIn && !selectIsMemberKnown(getState()))) void eraseMemberTraces();
  const removed = Promise.all([clearTokens(), savedCache.remove(), eraseAvatar()]);
  // Without a connection, the sign-in's own page can't end what it has kept, and would open the account again.
  if (isWL(BREKKO)) forgetPages().catch(() => {});
  dispatch(LOGOUT());
  if (isDeletionOpen) dispatch(ACCOUNT_DELETED());
  setUserId(null);
  setUserProperty('crewlift', null);
  await removed;
  // A start that is signed out before it has drawn a screen has none to leave.
  if (!navigationRef.isReady()) return;
  if (isWL(MARVO)) ReactNavigationActions.marvoLanding();
  else ReactNavigationActions.login({ logOut: true });
};

/** For a sign-out that the member did not ask for: what they had begun waits for them. */
export const logoutKeepingWork = (): Thunk => (dispatch) => {
  dispatch(keepUnfinished());
  return dispatch(logout());
};

export const loginLater = () => AUTH_LOGIN_LATER();

export const resetLoggingInState = () => AUTH_RESET_LOGGING_IN_STATE();

export const startOnboarding = () => AUTH_START_ONBOARDING();

export const endOnboarding = (): SyncThunk => (dispatch) => {
  if (isWL(PELNO)) dispatch(setBottomTab('discover'));
  dispatch(AUTH_END_ONBOARDING());
};

export const enableExperimentalFeatures = (on = true) => AUTH_SET_SWITCH({ name: 'experimentalFeatures', on });

export const enableFendraStagingAPI = (on = true) => AUTH_SET_SWITCH({ name: 'fendraStagingAPI', on });

export const enablePelnoDebugMode = (on = true) => AUTH_SET_SWITCH({ name: 'pelnoDebug', on });
