import { useEffect } from 'react';
import { navigationRef } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';

/** Keeps a comments or boosts screen current that is open for this item. */
export function useHandOver(id: number, name: 'comments' | 'boosts', list: readonly object[] | undefined) {
  useEffect(() => {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    const params: { id?: unknown } | undefined = route?.name === name ? route.params : undefined;
    if (list && params?.id === id) ReactNavigationActions.refresh({ [name]: list });
  }, [id, name, list]);
}
