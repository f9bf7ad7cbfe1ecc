import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { appEvents } from '@/lib/appEvents';
import { unasked } from '@/lib/unasked';
import { onAppStateChange } from '@/platform/appState';

/** Whether the tab of a screen is the one on show, for what is drawn in it. */
export const TabInView = createContext(true);

function useIsInView(): boolean {
  const isFocused = useIsFocused();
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

  useEffect(() => {
    let wasAway = false;
    return onAppStateChange((state) => {
      // A look at the system's own menus leaves the app inactive only.
      if (state === 'background') wasAway = true;
      if (state !== 'active' || !wasAway) return;
      wasAway = false;
      lookAgain();
    });
  }, []);
}
