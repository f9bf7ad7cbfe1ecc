import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState';

const AWAY_MS = 60_000;

/** Calls back when the app returns to the front after more than a minute away, with when it was left. */
export function useInactiveTimeApp(onLongAway: (leftAt: number) => void): void {
  const report = useEffectEvent(onLongAway);
  useEffect(() => {
    let leftAt: number | undefined;
    return onAppStateChange((state) => {
      const from = leftAt ?? Date.now();
      leftAt = state === 'active' ? undefined : from;
      if (state === 'active' && Date.now() - from > AWAY_MS) report(from);
    });
  }, []);
}
