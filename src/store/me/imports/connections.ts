import { encode } from '@/api/encoding';
import { TriggerImportsService } from '@/api/me/TriggerImportsService';
import { inSession } from '@/api/session';
import type { PreferenceValues } from '@/api/user/records';
import { config } from '@/config/config';
import { getUserLanguage } from '@/config/locale';
import { settings } from '@/config/settings';
import { openAuthPage } from '@/platform/authBrowser';
import { showFailure } from '../../dialogs';
import { updateNotations } from '../../diary/updateNotations';
import { deletion, type Sendable } from '../../sending';
import type { Thunk } from '../../types';
import { updateLatest } from '../../user/account';
import { loadUser } from '../../user/actions';
import { selectPreferences } from '../../user/selectors';
import { save } from '../../work';
import { triggerImports } from './actions';

/** Ends once the user record tells of the change. It is loaded after a failure too: only the answer may be lost. */
const change =
  (request: Sendable<{ result?: unknown }>): Thunk<boolean> =>
  async (dispatch) => {
    const changed = await dispatch(save({ request }));
    await dispatch(loadUser());
    return changed;
  };

export const addAppleHealth = (): Thunk<boolean> => async (dispatch) => {
  const connected = await dispatch(change(TriggerImportsService.addAppleHealthImport()));
  if (connected) void dispatch(triggerImports());
  return connected;
};

/** By this the maker's web pages know the member. It comes with the user record. */
const webviewToken = (): Thunk<string | undefined> => async (dispatch, getState) =>
  selectPreferences(getState()).webview_token ?? (await dispatch(loadUser())).preferences.webview_token;

/** Opens the page on which the member lets a service hand over their data. Resolves to whether it has led back. */
export const connectService =
  (id: string): Thunk<boolean> =>
  async (dispatch) => {
    const token = await dispatch(webviewToken());
    const back = `${config.deepLinkName}://connection_success`;
    const page = `${getUserLanguage()}/socialnetworks/${id}connect/user/${encode(token ?? '')}?redirect=${back}`;
    const outcome = token ? await inSession(openAuthPage(`${settings.webUrl}/resources.php/${page}`, back)) : 'failed';
    if (outcome === 'failed') showFailure();
    if (outcome !== 'returned') return false;
    await dispatch(loadUser());
    void dispatch(triggerImports());
    return true;
  };

export const removeConnection = (service: string) => change(deletion(TriggerImportsService.removeImport(service)));

/** Deletes what has been imported from a service, also from the diary. */
export const clearImportedData =
  (service: string): Thunk<boolean> =>
  async (dispatch) => {
    const cleared = await dispatch(change(TriggerImportsService.removeAllData(service)));
    dispatch(updateNotations());
    return cleared;
  };

/** All switches of a service are saved together. */
export const saveImportSettings = (service: string, changes: PreferenceValues) =>
  change(updateLatest(({ external_connections }) => ({ ...external_connections?.[service]?.preferences, ...changes })));
