import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppNavigation, navigationRef } from '@/navigation/AppNavigation';
import { type CommentTarget, threadOf } from '@/store/social/comments/reducer';
import { askedTarget } from '../commentedItem';

type AnyState = NavigationState | PartialState<NavigationState>;

const statesIn = (state: AnyState | undefined): AnyState[] =>
  state ? [state, ...state.routes.flatMap((route) => statesIn(route.state))] : [];

/** Keeps a comments or boosts screen current that is open for this item, also in another tab or beneath another screen. */
export function useHandOver(item: CommentTarget, name: 'comments' | 'boosts', list: readonly object[] | undefined) {
  const thread = threadOf(item);
  useEffect(() => {
    if (!list || !navigationRef.isReady()) return;
    for (const { key: target, routes } of statesIn(navigationRef.getRootState())) {
      for (const { key: source, name: route, params } of routes) {
        const isItem = route === name && threadOf(askedTarget(params ?? {})) === thread;
        // Without its navigator as the target, the action would only reach the tab in focus.
        if (isItem && target) AppNavigation.dispatch({ ...CommonActions.setParams({ [name]: list }), source, target });
      }
    }
  }, [thread, name, list]);
}
