import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '@/navigation/AppNavigation';
import { reportError } from '@/platform/reports';
import { isElsewhere } from '@/platform/timeZone';
import { restartApp } from '@/platform/updates';
import { storeIsSaved } from '@/store/persistence';

/** Whether a page lies over the first of any tab, where the member may have begun something. */
const hasOpenPage = (state: NavigationState | PartialState<NavigationState> | undefined): boolean =>
  !!state?.routes.some((route, index) => (state.type === 'stack' && index > 0) || hasOpenPage(route.state));

/**
 * At a return to the app: starts it anew for whoever has landed in another time zone, unless they have something open.
 * Then a later return does. Tells whether it starts.
 */
export function followTimeZone(): boolean {
  if (!isElsewhere() || !navigationRef.isReady() || hasOpenPage(navigationRef.getRootState())) return false;
  storeIsSaved()
    .then(restartApp)
    .catch((error) => reportError('Could not start anew in another time zone', error));
  return true;
}
