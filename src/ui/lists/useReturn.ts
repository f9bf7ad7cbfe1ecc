import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';

/** Whether the tab of a screen is the one on show, for what is drawn in it. */
export const TabInView = createContext(true);

/** Calls back whenever the screen, or its tab, comes into view again: another has covered it, or another tab was open. */
export function useReturn(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  const isInView = use(TabInView) && isFocused;
  const wasCovered = useRef(false);
  const returned = useEffectEvent(onReturn);

  useEffect(() => {
    if (isInView && wasCovered.current) returned();
    wasCovered.current = !isInView;
  }, [isInView]);
}
