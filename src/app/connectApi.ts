/*
 * Registers four callbacks with the API layer, which run against the store when they are called
 * and so use its state of that moment.
 */
import { setApiHost } from '@/api/apiHost';
import { strings } from '@/i18n/strings';
import { readyBrpAccess } from '@/store/booking/brp/credentials';
import { showMessage } from '@/store/dialogs';
import { logoutKeepingWork } from '@/store/signIn/actions';
import type { AppStore } from '@/store/store';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';

/** Gives the data layer the few things that it needs of the store. */
export function connectApi({ dispatch, getState }: AppStore): void {
  setApiHost({
    usesStagingApi: () => getState().auth.fendraStagingAPI,
    // Renewing waits for the user to be loaded again and takes the token from that result;
    // otherwise the stored user's token serves.
    getZezoToken: async (renew) => (renew ? await dispatch(loadUser(true)) : selectUser(getState())).zezo.token,
    getBrpAccess: () => dispatch(readyBrpAccess()),
    signOut: () => {
      void dispatch(logoutKeepingWork());
      showMessage(strings('signIn.ended_title'), strings('signIn.ended_text'));
    },
  });
}
