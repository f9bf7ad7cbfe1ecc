import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { appEvents } from '@/lib/appEvents';
import { unasked } from '@/lib/unasked';
import { onAppReturn } from '@/platform/appReturn';

/** Whether the tab of a screen is the one on show, for what is drawn in it. */
export const TabInView = createContext(true);

/** Also works outside a screen, unlike `useIsFocused`: there it is always in view. */
export function useIsInView(): boolean {
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  const isFocused = useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
  return use(TabInView) && isFocused;
}

/** Calls back whenever the screen, or its tab, comes into view again: another has covered it, or another tab was open. */
export function useUncovered(onUncovered: () => unknown): void {
  const isInView = useIsInView();
  const wasCovered = useRef(false);
  const uncovered = useEffectEvent(onUncovered);

  useEffect(() => {
    if (isInView && wasCovered.current) uncovered();
    wasCovered.current = !isInView;
  }, [isInView]);
}

/**
 * Calls back at the member's next look at the screen: when it is uncovered, and when the app comes back to the front
 * with it. That is when to ask for what another phone or another member has changed meanwhile. It does so again when a
 * save ends that was still under way at that look.
 */
export function useReturn(onReturn: () => unknown): void {
  const isInView = useIsInView();
  const lookAgain = useEffectEvent(() => isInView && unasked(onReturn));
  useUncovered(() => unasked(onReturn));
  useEffect(() => appEvents.on('leftWorkEnded', () => lookAgain()), []);
  useEffect(() => onAppReturn(() => lookAgain()), []);
}
