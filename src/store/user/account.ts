import { callApi } from '@/api/callApi';
import type { Outcome } from '@/api/request';
import { PostProfilePictureService } from '@/api/user/PostProfilePictureService';
import type { PreferenceValues } from '@/api/user/records';
import { toPreferenceList, UserService } from '@/api/user/UserService';
import { busyFlag } from '../busy';
import { tellDisconnected, tellFailed } from '../dialogs';
import { isRefusal } from '../once/traces';
import { deletion } from '../sending';
import { logout } from '../signIn/actions';
import { AUTH_DELETION_OPEN } from '../signIn/reducer';
import type { Thunk } from '../types';
import { save } from '../work';
import { loadUser } from './actions';
import { completeUser, type HeldUser } from './state';

type ValuesOf = (latest: HeldUser) => PreferenceValues;

/** A form sends all of its values. Those that the member hasn't touched are read again, since another phone may have changed them. */
export const updateLatest =
  (valuesOf: ValuesOf): Thunk<Outcome<{ result?: unknown }>> =>
  async (dispatch) => {
    const latest = await callApi(dispatch, UserService.getUser());
    if (latest.error) return latest;
    const values = valuesOf(completeUser(latest.payload.result.user));
    return callApi(dispatch, UserService.updateUserPreferences(toPreferenceList(values)));
  };

/** Ends once the user has been reloaded, which happens after a failure too. */
export const updateUserPreferences =
  (values: PreferenceValues | ValuesOf): Thunk<boolean> =>
  async (dispatch) => {
    const request =
      typeof values === 'function' ? updateLatest(values) : UserService.updateUserPreferences(toPreferenceList(values));
    const updated = await dispatch(save({ request, tell: tellFailed('userData.preferences_failed') }));
    await dispatch(loadUser());
    return updated;
  };

const tellUploadFailed = tellDisconnected('home.errors.upload_profile_picture');

export const uploadingProfilePicture = busyFlag('uploadingProfilePicture');

export const uploadProfilePicture =
  (base64: string): Thunk<boolean> =>
  async (dispatch) => {
    const request = PostProfilePictureService.upload(base64);
    // No page holds the photo, so it is always offered again.
    const tell = (failure: Error) => tellUploadFailed(failure, true);
    const uploaded = await dispatch(save({ busy: uploadingProfilePicture, request, tell }));
    void dispatch(loadUser());
    return uploaded;
  };

/**
 * Signs out when the account is gone, which leaves nothing of it on the phone. So does the next sign-out after a lost
 * answer, unless the service turns out to know the member still. Telling of a failure is up to the caller.
 */
export const deleteAccount = (): Thunk<boolean> => async (dispatch) => {
  dispatch(AUTH_DELETION_OPEN(true));
  const { error, payload } = await dispatch(deletion(UserService.deleteAccount()));
  // Only a refusal says that the account is still there. What else was accepted meanwhile may have been sent before.
  dispatch(AUTH_DELETION_OPEN(!error || !isRefusal(payload)));
  if (!error) void dispatch(logout());
  return !error;
};
