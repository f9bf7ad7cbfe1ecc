import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppNavigation, navigationRef } from '@/navigation/AppNavigation';

type AnyState = NavigationState | PartialState<NavigationState>;

const routesIn = (state: AnyState | undefined): AnyState['routes'][number][] =>
  state?.routes.flatMap((route) => [route, ...routesIn(route.state)]) ?? [];

/** Keeps a comments or boosts screen current that is open for this item, also while another screen lies over it. */
export function useHandOver(id: number, name: 'comments' | 'boosts', list: readonly object[] | undefined) {
  useEffect(() => {
    if (!list || !navigationRef.isReady()) return;
    for (const { key, name: route, params } of routesIn(navigationRef.getRootState())) {
      const isItem = route === name && (params as { id?: unknown } | undefined)?.id === id;
      if (isItem) AppNavigation.dispatch({ ...CommonActions.setParams({ [name]: list }), source: key });
    }
  }, [id, name, list]);
}
