/*
 * Registers one test per edition in a share, and each walks a single mounted app through its login
 * states in order. It goes from signed out to browsing without an account, then signing in,
 * onboarding and logging out. After each action it waits for the navigation path, or the tab
 * names, to match the edition's row in the table. The steps build on one another's store state, so
 * they cannot be reordered or run alone.
 */
import { mountApp } from '@test/app';
import { shareOf } from '@test/share';
import { eventually } from '@test/store';
import { type EditionTable, editions, inLine, MARVO, PELNO, QN } from '@/config/editions';

/**
 * Tabs that several editions have in common, in display order. The rows below add their own before
 * or after it.
 */
const generic = 'wl_training wl_store social challenges';

/** The login flow's first screen, the tab that opens without an account, and the tabs. */
const expected: EditionTable<[string, string, string]> = {
  pelno: ['start', 'training', 'training discover social challenges'],
  marvo: ['marvoLanding', 'marvohome', 'marvohome marvostore marvomytraining social challenges'],
  torvane: ['start', 'shop', 'training shop social notifications'],
  fendra: ['start', 'fendrastore', 'fendrahome fendrastore fendrabookings fendragamification fendramytraining'],
  telmark: ['start', 'shop', 'training shop social challenges'],
  'telmark-global': ['start', 'shop', 'training shop social challenges'],
  brekko: ['start', 'shop', 'social training brpbooking shop challenges'],
  kelstad: ['start', 'fendrahome', 'fendrahome discover fendrabookings fendragamification'],
  sorvik: ['start', 'vdl_gym', `vdl_gym ${generic}`],
  vollaro: ['start', 'wl_training', generic],
  morvanta: ['start', 'wl_training', generic],
  kovanta: ['start', 'wl_training', generic],
  ostavo: ['login', 'wl_home', 'wl_home wl_training wl_store social'],
  zenvik: ['start', 'wl_training', `${generic} wl_me`],
  yolmi: ['start', 'wl_training', `${generic} profile`],
  olvika: ['start', 'wl_training', `${generic} menu`],
  quillon: ['login', 'qn_home', 'qn_home qn_articles qn_store'],
};

/** Each edition's router follows the member from the first screen to the tabs, and out again. */
export function followSignIn(share: number, shares: number): void {
  test.each(shareOf(editions, share, shares))(
    '$name follows the sign-in with its root and its tabs',
    async (edition) => {
      const [firstScreen, visitorsTab, tabs] = inLine(expected, edition) ?? ['', '', ''];
      const { store, path, navigationRef } = await mountApp(edition.id, { who: 'signedOut' });
      // Imported after the app is mounted, so these modules come from the registry as it stands
      // then. Imports at the top of the file would be resolved before any edition was mounted.
      const { isWL } = await import('@/config/isWL');
      const { loginLater, logout, startOnboarding, endOnboarding } = await import('@/store/signIn/actions');
      const { USER_LOADED } = await import('@/store/user/reducer');
      const { signInAs } = await import('@tour/signIn');
      // Anchors the start of the path only. A caller that cares where the path ends adds its own
      // `$`, so 'tabs' alone accepts any tab.
      const shows = (start: string) => eventually(() => expect(path()).toMatch(new RegExp(`^${start}`)));
      // Compares the names as one joined string, so a tab in the wrong place fails just as a
      // missing one does.
      const hasTabs = (names: string) =>
        eventually(() => expect(navigationRef.getRootState()?.routes[0]?.state?.routeNames?.join(' ')).toBe(names));
      // Replaces the `zezo` part of the stored user and keeps the other fields.
      const setGamified = (gamified: boolean) =>
        store.dispatch(USER_LOADED({ user: { ...store.getState().home.user, zezo: { token: '', gamified } } }));

      await shows(`login/${firstScreen}$`);

      store.dispatch(loginLater());
      await shows(`tabs/${visitorsTab}/`);
      // A visitor's tab must end at the login notice unless its name contains 'shop' or 'store':
      // 'fendrastore' opens normally, while 'training' asks for a login.
      expect(path().endsWith('login_required')).toBe(!/shop|store/.test(visitorsTab));

      await signInAs('demo', store);
      // Signing in has to land on the first tab in the list, and the lookahead refuses the login
      // notice there.
      await shows(`tabs/${tabs.split(' ')[0]}/(?!login_required)`);
      setGamified(true);
      await hasTabs(tabs);
      setGamified(false);
      // The removed text includes the space before the name, so the rest still joins cleanly:
      // kelstad is left with 'fendrahome discover fendrabookings'. Lists without that tab stay as
      // they are and must not change.
      await hasTabs(tabs.replace(' fendragamification', ''));

      store.dispatch(startOnboarding());
      await shows(isWL(QN) ? 'tabs' : 'user_onboarding$');
      store.dispatch(endOnboarding());
      await shows(isWL(PELNO) ? 'tabs/discover' : 'tabs');
      await eventually(() => expect(store.getState().home.bottomTab).toBe(''));

      await store.dispatch(logout());
      // Logging out leads to the login screen itself, even in editions whose first screen was
      // 'start'.
      await shows(isWL(MARVO) ? 'login/marvoLanding$' : 'login/login$');
    },
  );
}
