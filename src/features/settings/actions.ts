import { strings } from '@/i18n/strings';
import { schemeOf } from '@/lib/addresses';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { confirm, showMessage } from '@/store/dialogs';
import { getSSOToken_nostate } from '@/store/gym/member';
import { logout } from '@/store/signIn/actions';
import type { SyncThunk, Thunk } from '@/store/types';
import { uploadProfilePicture } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';

/** With a `title` the question is the alert's message, else its title. */
export const confirmLogout =
  (title?: string): Thunk =>
  async (dispatch) => {
    const question = strings('home.settings.logout_question');
    if (await confirm(title ?? question, title && question, { no: strings('no') })) await dispatch(logout());
  };

export const changeProfilePicture = (): SyncThunk => (dispatch) =>
  ReactNavigationActions.pick_image({
    width: 1000,
    height: 1000,
    crop: true,
    callback: ({ data, error }) => {
      if (data) void dispatch(uploadProfilePicture(data));
      else showMessage(strings('failed'), error);
    },
  });

const NOT_APPS = ['javascript', 'data', 'blob', 'file', ''];

/** The user record may name another app by that app's own scheme. */
const openApp = async (address = '') => !NOT_APPS.includes(schemeOf(address)) && openLink(address, [schemeOf(address)]);

/** Opens Marvo's booking app, or offers to install it. */
export const openBookingApp = (): Thunk => async (_dispatch, getState) => {
  const marvo = selectUser(getState()).external_connections?.marvo;
  if (await openApp(marvo?.booking_url)) return;
  const storeLink = device.os === 'android' ? marvo?.android_download_url : marvo?.ios_download_url;
  const answers = { yes: strings('booking.install'), no: strings('booking.cancel') };
  const installs = await confirm(
    strings('booking.failed_to_open_title'),
    strings('booking.failed_to_open_desc'),
    answers,
  );
  if (installs) await openApp(storeLink);
};

/** Fetches a fresh token for the chain's member pages. After a failure, or once the member has moved on, nothing opens. */
export const withSignOnToken =
  (open: (token: string) => unknown): Thunk =>
  async (dispatch) => {
    const { isOnTop } = pageOnTop();
    const token = await dispatch(getSSOToken_nostate());
    if (token !== undefined && isOnTop()) open(token);
  };

export const openWebPage = (title: string, url: string): void =>
  ReactNavigationActions.genericWebViewScene({ title, url, hideBack: false });
