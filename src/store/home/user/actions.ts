/*
 * Loads the signed-in user and the profile into the `home` slice, and offers a few plain setters.
 * `fetchUser` does the work behind both user loads: it announces the load, converts the record
 * with `toHeldUser`, runs an optional callback and stores the user. The load after a sign-in uses
 * that callback to pass the member's id to the reports.
 */
import { callApi } from '@/api/callApi';
import type { UserRecord } from '@/api/user/records';
import { UserService } from '@/api/user/UserService';
import { BREKKO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { notBuilt } from '@/lib/notBuilt';
import { parseJson } from '@/lib/records';
import { setUserId, setUserProperty } from '@/platform/reports';
import type { StatisticsCardList } from '@/resources/__base/config';
import { CLEAR_STATE } from '../../resets';
import type { Thunk } from '../../types';
import { loader } from '../kinds';
import {
  REGISTER_CHALLENGE_CONSENT,
  SET_CURRENT_BOTTOM_TAB,
  USER_LOADED,
  USER_LOADING,
  USER_PROFILE_LOADED,
} from './reducer';
import { selectUser } from './selectors';
import { completeUser, type HeldUser } from './state';

/**
 * `stats_json` may arrive as a JSON string, and is then held as the parsed card list. When parsing
 * gives null or undefined the string itself stays, and a value that is not a string passes through
 * unchanged.
 */
function toHeldUser(record: UserRecord): HeldUser {
  const user = completeUser(record);
  const { stats_json } = user.preferences;
  const cards = typeof stats_json === 'string' ? (parseJson(stats_json) as StatisticsCardList | undefined) : undefined;
  return { ...user, preferences: { ...user.preferences, stats_json: cards ?? stats_json } };
}

const fetchUser =
  (enableGamification: boolean, onLoaded?: (user: HeldUser) => void): Thunk<HeldUser> =>
  async (dispatch, getState) => {
    dispatch(USER_LOADING());
    const { error, payload } = await callApi(dispatch, UserService.getUser('me', enableGamification));
    // After a failure the held user stands in, so callers get a user either way and cannot tell
    // from the result that the load failed.
    const user = error ? selectUser(getState()) : toHeldUser(payload.result.user);
    if (!error) {
      // Runs only after a successful load, and before the user is stored: a callback that reads
      // the state would still find the previous one.
      onLoaded?.(user);
      if (isWL(BREKKO) && user.preferences.brekko_id) notBuilt('getBrpCredentials')('brekkoid');
    }
    // Dispatched after a failure too, so that `USER_LOADING` is not left without an answer.
    dispatch(USER_LOADED({ user }));
    return user;
  };

/** A failed load keeps, and returns, the user that is held. */
export const loadUser = (enableGamification = false): Thunk<HeldUser> => fetchUser(enableGamification);

/** The load after a sign-in, which also tells the reports who the member is. */
export const loadUserAndInitMetrics = (): Thunk => async (dispatch, getState) => {
  // Reads the held user before the load starts: gamification is asked to be enabled only if that
  // user is not gamified yet.
  await dispatch(
    fetchUser(!selectUser(getState()).zezo.gamified, (user) => {
      setUserId(String(user.id));
      if (user.active_crewlift) setUserProperty('crewlift', 'active');
    }),
  );
};

/**
 * Has no busy flag and no `failed`, so a failure goes unseen and leaves the held profile.
 */
export const loadUserProfile = () =>
  loader({
    request: UserService.getUserProfile(),
    loaded: ({ result }) => USER_PROFILE_LOADED({ userProfile: result }),
  });

/** @public For a challenge's privacy notice. */
export const registerPrivacyDone = (challengeId: number) => REGISTER_CHALLENGE_CONSENT({ challengeId });

export const setBottomTab = (name: string) => SET_CURRENT_BOTTOM_TAB({ name });

/**
 * The milder reset: the active workouts, opened workouts and workout templates in `home` survive
 * it.
 */
export const resetState = () => CLEAR_STATE();
