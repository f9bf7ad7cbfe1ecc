import { setApiHost } from '@/api/apiHost';
import { logoutKeepingWork } from '@/store/auth/actions';
import { readyBrpAccess } from '@/store/brp/credentials';
import { loadUser } from '@/store/home/user/actions';
import { selectUser } from '@/store/home/user/selectors';
import type { AppStore } from '@/store/store';

/** Gives the data layer the few things that it needs of the store. */
export function connectApi({ dispatch, getState }: AppStore): void {
  setApiHost({
    usesStagingApi: () => getState().auth.fendraStagingAPI,
    getZezoToken: async (renew) => (renew ? await dispatch(loadUser(true)) : selectUser(getState())).zezo.token,
    getBrpAccess: () => dispatch(readyBrpAccess()),
    signOut: () => void dispatch(logoutKeepingWork()),
  });
}
