import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back whenever the screen comes into view again, after another has covered it or another tab was open. */
export function useReturn(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  const returned = useEffectEvent(onReturn);

  useEffect(() => {
    if (isFocused && wasCovered.current) returned();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
