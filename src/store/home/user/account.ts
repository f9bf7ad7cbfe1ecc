/*
 * Changes the signed-in member's account: preferences, profile picture and deletion. Each thunk
 * resolves to whether its request succeeded. The first two reload the user afterwards, whatever
 * the outcome, so that the store follows the server and not the values that were sent.
 */
import { callApi } from '@/api/callApi';
import { PostProfilePictureService } from '@/api/user/PostProfilePictureService';
import type { PreferenceValues } from '@/api/user/records';
import { toPreferenceList, UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { showConnectionError, showMessage } from '../../alerts';
import { logout } from '../../auth/actions';
import { ACCOUNT_DELETED } from '../../resets';
import type { FormHandle, Thunk } from '../../types';
import { whileBusy } from '../kinds';
import { loadUser } from './actions';

/** Ends once the user has been reloaded, which happens after a failure too. */
export const updateUserPreferences =
  (values: PreferenceValues, form?: FormHandle): Thunk<boolean> =>
  async (dispatch) => {
    // The form counts as submitting until the reload has ended, not just the save.
    form?.setSubmitting(true);
    const { error } = await callApi(dispatch, UserService.updateUserPreferences(toPreferenceList(values)));
    if (error) showMessage(strings('failed'), strings('userData.preferences_failed'));
    await dispatch(loadUser());
    form?.setSubmitting(false);
    // Leaves before the reset, so after a failure the form is neither reset nor marked 'ok'.
    if (error) return false;
    form?.resetForm();
    form?.setStatus('ok');
    return true;
  };

export const uploadProfilePicture = (base64: string): Thunk<boolean> =>
  whileBusy('uploadingProfilePicture', async (dispatch) => {
    const { error } = await callApi(dispatch, PostProfilePictureService.upload(base64));
    if (error) showConnectionError(strings('home.errors.upload_profile_picture'));
    // Not awaited: the busy flag covers the upload alone and goes down while the user is still
    // being reloaded.
    void dispatch(loadUser());
    return !error;
  });

/** Signs out when the account is gone. Telling the member of a failure is up to the caller. */
export const deleteAccount = (): Thunk<boolean> => async (dispatch) => {
  const { error } = await callApi(dispatch, UserService.deleteAccount());
  // A failure must leave here, before the sign-out, so that the member stays signed in to an
  // account that still exists.
  if (error) return false;
  // Not awaited, so `ACCOUNT_DELETED` goes out without waiting for the sign-out to finish.
  void dispatch(logout());
  dispatch(ACCOUNT_DELETED());
  return true;
};
