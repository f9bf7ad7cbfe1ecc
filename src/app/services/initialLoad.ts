import { apiHost } from '@/api/apiHost';
import { areTokensMissing } from '@/api/tokens';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { initCodepush } from '@/store/shell/actions';
import type { Thunk } from '@/store/types';
import { loadMember } from '@/store/user/actions';
import { askForLateBookings } from './lateBookings';

/** What a start asks of the services. The first screen is up by then, showing what was saved. */
export const initialLoad = (): Thunk => async (dispatch, getState) => {
  void dispatch(initCodepush());
  if (!getState().auth.isLoggedIn) return;
  if (await areTokensMissing()) return apiHost().signOut();
  void dispatch(askForLateBookings());
  await Promise.all([dispatch(loadMember()), dispatch(loadNumberOfUnreadNotifications())]);
};
