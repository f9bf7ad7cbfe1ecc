import { callApi } from '@/api/callApi';
import type { UserRecord } from '@/api/user/records';
import { UserService } from '@/api/user/UserService';
import { BREKKO, FENDRA, PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { parseJson } from '@/lib/records';
import { setUserId, setUserProperty } from '@/platform/reports';
import type { StatisticsCardList } from '@/resources/__base/config';
import { getBrpCredentials } from '../booking/brp/credentials';
import { busyFlag } from '../busy';
import { loadNumberOfUnreadNotifications } from '../inbox/actions';
import { CLEAR_STATE } from '../resets';
import type { SyncThunk, Thunk } from '../types';
import { meetMember } from '../unfinished/actions';
import { load, whileBusy } from '../work';
import { REGISTER_CHALLENGE_CONSENT, SET_CURRENT_BOTTOM_TAB, USER_LOADED, USER_PROFILE_LOADED } from './reducer';
import { selectUser } from './selectors';
import { completeUser, type HeldUser } from './state';

function toHeldUser(record: UserRecord): HeldUser {
  const user = completeUser(record);
  const { stats_json } = user.preferences;
  const cards = typeof stats_json === 'string' ? (parseJson(stats_json) as StatisticsCardList | undefined) : undefined;
  return { ...user, preferences: { ...user.preferences, stats_json: cards ?? stats_json } };
}

export const userLoading = busyFlag('userLoading');

/**
 * Resolves to nothing after a failure. The first record after a sign-in turns the game on, and tells the reports who the
 * member is. When the sign-in's own load has failed, that is whichever comes next.
 */
const fetchUser =
  (enableGamification: boolean, isSignIn = false): Thunk<HeldUser | undefined> =>
  async (dispatch, getState) => {
    const { auth, home } = getState();
    const isFirst = isSignIn || auth.isStranger;
    const startsGame = enableGamification || (isFirst && !home.user.zezo.gamified);
    const { error, payload } = await callApi(dispatch, UserService.getUser('me', startsGame));
    if (error) return undefined;
    const user = toHeldUser(payload.result.user);
    if (isFirst) {
      setUserId(String(user.id));
      if (user.active_crewlift) setUserProperty('crewlift', 'active');
    }
    if (isWL(BREKKO) && user.preferences.brekko_id) void dispatch(getBrpCredentials('brekkoid'));
    dispatch(USER_LOADED({ user }));
    if (user.id !== undefined) dispatch(meetMember(user.id));
    return user;
  };

/** A failed load keeps, and returns, the user that is held. */
export const loadUser =
  (enableGamification = false): Thunk<HeldUser> =>
  async (dispatch, getState) =>
    (await dispatch(whileBusy(userLoading, fetchUser(enableGamification)))) ?? selectUser(getState());

export const loadUserAndInitMetrics = (): Thunk => async (dispatch) => {
  const loading = dispatch(whileBusy(userLoading, fetchUser(false, true)));
  await Promise.all([loading, dispatch(loadNumberOfUnreadNotifications())]);
};

/** These turn the game on at a start too. */
const playsFromStart = isWL(PELNO) || isWL(FENDRA);

/** What a start asks for. It shows nowhere as being under way. */
export const findMember = (): Thunk<HeldUser | undefined> => (dispatch, getState) =>
  dispatch(fetchUser(playsFromStart && !selectUser(getState()).zezo.gamified));

/** The same for a page that waits for it. */
export const loadMember = () => whileBusy(userLoading, findMember());

export const loadUserProfile = () =>
  load({
    request: UserService.getProfile(),
    // The rest of the reply is the user record once more, with its tokens.
    loaded: ({ user: { healthprofile } }) => USER_PROFILE_LOADED({ userProfile: { user: { healthprofile } } }),
  });

/** @public For a challenge's privacy notice. */
export const registerPrivacyDone = (challengeId: number) => REGISTER_CHALLENGE_CONSENT({ challengeId });

export const setBottomTab = (name: string) => SET_CURRENT_BOTTOM_TAB({ name });

export const resetState = () => CLEAR_STATE();

/** For a screen that goes on throwing: what was saved may be why. */
export const reloadState = (): SyncThunk => (dispatch, getState) => {
  dispatch(resetState());
  if (getState().auth.isLoggedIn) void dispatch(loadUser());
};
