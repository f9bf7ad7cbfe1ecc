import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { unasked } from '@/lib/unasked';

/** Asks again for a challenge that the member has left on another page, also while this one is in view already. */
export function useLookAgain(isDropped: boolean, look: () => unknown): void {
  const isDue = useIsFocused() && isDropped;
  const lookAgain = useEffectEvent(() => unasked(look));
  useEffect(() => {
    if (isDue) void lookAgain();
  }, [isDue]);
}
