import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { AppNavigation } from '@/navigation/AppNavigation';
import type { SyncThunk } from '@/store/types';
import { barTabs, selectIsGamified, selectSession } from '../stacks/router';

const APP_LINK = /^(\w+):\/\/\/?(\w+)\/?(?:[?#].*)?$/;

/** `<edition>://<tab>` opens that tab, and `<edition>://mypage` the member's pages. Any other link does nothing. */
export const followDeepLink =
  (url: string): SyncThunk =>
  (_dispatch, getState) => {
    const [, scheme, path] = APP_LINK.exec(url.toLowerCase()) ?? [];
    const session = selectSession(getState());
    if (scheme !== config.deepLinkName || session === 'signedOut' || session === 'onboarding') return;

    if (path === 'mypage' && session === 'signedIn') {
      // Only Fendra has a site for its members.
      AppNavigation.navigateTo(isWL(FENDRA) ? 'deeplinkwrapper' : 'profileScene');
    }
    const tab = barTabs(selectIsGamified(getState())).find(({ key }) => key === path);
    if (tab) AppNavigation.returnTo('tabs', { screen: tab.key });
  };
