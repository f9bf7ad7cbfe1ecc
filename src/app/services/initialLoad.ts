import { refreshOauthTokenIfNeeded } from '@/api/refresh';
import { initCodepush } from '@/store/codepush/actions';
import { loadNumberOfUnreadNotifications } from '@/store/home/inbox/actions';
import { loadUser } from '@/store/home/user/actions';
import type { Thunk } from '@/store/types';

/** What a start asks of the services. The first screen is up by then, showing what was saved. */
export const initialLoad = (): Thunk => async (dispatch, getState) => {
  void dispatch(initCodepush());
  await refreshOauthTokenIfNeeded();
  if (!getState().auth.isLoggedIn) return;
  await Promise.all([dispatch(loadUser()), dispatch(loadNumberOfUnreadNotifications())]);
};
