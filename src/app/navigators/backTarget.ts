/*
 * Adapts the shared `navigationRef` to the back button's interface, with `canGoBack` false until
 * navigation is ready.
 */
import { navigationRef } from '@/navigation/AppNavigation';
import type { BackTarget } from '@/platform/backButton';

export const backTarget: BackTarget = {
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  goBack: () => navigationRef.goBack(),
  subscribe: (listener) => navigationRef.addListener('state', listener),
};
