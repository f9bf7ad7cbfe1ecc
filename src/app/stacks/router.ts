import { barTabCount } from '@/config/barTabCount';
import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { TabEntry, TabKey } from '@/resources/__base/config';
import type { RootState } from '@/store/types';
import type { ScreenName } from '../registry/registry';
import { genericStacks } from './genericStacks';
import { genericGlobals, lettersGlobals, mainGlobals } from './globalRoutes';
import { lettersStacks } from './lettersStacks';
import { mainStacks } from './mainStacks';
import { type Listed, type Row, type StackTables, uniqueRows } from './stack';

export type Session = 'signedOut' | 'loginLater' | 'onboarding' | 'signedIn';

interface Router {
  stacks: StackTables;
  globals: Row[];
  hasOnboarding: boolean;
}

const routers = {
  main: (): Router => ({
    stacks: mainStacks,
    globals: mainGlobals,
    hasOnboarding: true,
  }),
  genericWL: (): Router => ({ stacks: genericStacks, globals: genericGlobals, hasOnboarding: true }),
  letters: (): Router => ({ stacks: lettersStacks, globals: lettersGlobals, hasOnboarding: false }),
};

const router = routers[config.customStack ?? 'main']();

/** The running edition's stacks, by tab key or name. */
export const Stacks = router.stacks;

export function selectSession({ auth }: RootState): Session {
  if (auth.isLoggedIn) return auth.isOnboarding && router.hasOnboarding ? 'onboarding' : 'signedIn';
  return auth.isLoginLaterMode ? 'loginLater' : 'signedOut';
}

/** The routes of the root stack; the first is the one on show. `tabs` is the row that draws the tab bar. */
export function rootRows(session: Session, tabs: Row): Row[] {
  const navbar: Row[] = Stacks.navbar ? [{ name: 'navbar', stack: 'navbar', presentation: 'modal' }] : [];
  const leading: Record<Session, Listed[]> = {
    signedOut: [{ name: 'login', stack: 'login' }],
    loginLater: [tabs, ...navbar],
    onboarding: ['user_onboarding', ...navbar],
    signedIn: [tabs, 'deeplinkwrapper', ...navbar],
  };
  return uniqueRows([...leading[session], ...router.globals]);
}

export const selectIsGamified = ({ home }: RootState): boolean => home.user.zezo.gamified;

/** The entries of the tab bar. */
export const barTabs = (isGamified: boolean): TabEntry[] =>
  config.tabs.slice(0, barTabCount).filter(({ key }) => key !== 'fendragamification' || isGamified);

/** The tab that the bar opens at: the stored one, or the shop for a visitor without an account. */
export function selectFirstTab(state: RootState): TabKey | undefined {
  const tabs = barTabs(selectIsGamified(state));
  const storeTab = isWL(FENDRA) ? 'fendrastore' : 'shop';
  const wanted = state.auth.isLoggedIn ? state.home.bottomTab : storeTab;
  return (tabs.find(({ key }) => key === wanted) ?? tabs[0])?.key;
}

function firstScreenIn(row: Row | undefined): ScreenName | undefined {
  if (row && 'stack' in row) return firstScreenIn(Stacks[row.stack]?.rows[0]);
  return row && 'screen' in row ? row.screen : undefined;
}

/** The screen that an ordinary start shows. */
export function selectFirstScreen(state: RootState): ScreenName | undefined {
  const tab = selectFirstTab(state);
  return tab && firstScreenIn(rootRows(selectSession(state), { name: 'tabs', stack: tab })[0]);
}
