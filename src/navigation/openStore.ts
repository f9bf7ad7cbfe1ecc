import { config } from '@/config/config';
import type { TabKey } from '@/resources/__base/config';
import { AppNavigation } from './AppNavigation';
import { ReactNavigationActions } from './ReactNavigationActions';

const storeTabs: TabKey[] = ['discover', 'shop', 'marvostore', 'fendrastore', 'wl_store', 'qn_store'];

/** Goes to the edition's store or Discover tab, and in an edition without one to its first tab. */
export function openStore(): void {
  const tab = config.tabs.find(({ key }) => storeTabs.includes(key)) ?? config.tabs[0];
  // A shop's page has the same route name as this tab, and would take the navigation from it.
  if (tab?.key === 'shop') ReactNavigationActions.jump('shop', { screen: 'storeStart' });
  else if (tab) AppNavigation.navigateTo(tab.key);
}
