import { setApiHost } from '@/api/apiHost';
import { notBuilt } from '@/lib/notBuilt';
import { logoutKeepingWork } from '@/store/auth/actions';
import { loadUser } from '@/store/home/user/actions';
import { selectUser } from '@/store/home/user/selectors';
import type { AppStore } from '@/store/store';

/** Gives the data layer the few things that it needs of the store. */
export function connectApi({ dispatch, getState }: AppStore): void {
  setApiHost({
    usesStagingApi: () => getState().auth.fendraStagingAPI,
    getZezoToken: async (renew) => (renew ? await dispatch(loadUser(true)) : selectUser(getState())).zezo.token,
    getBrpToken: () => notBuilt('selectBrpToken')(getState()) ?? '',
    signOut: () => void dispatch(logoutKeepingWork()),
  });
}
