import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState';

const AWAY_MS = 60_000;

/** Calls back when the app returns to the front after more than a minute away. */
export function useInactiveTimeApp(onLongAway: () => void): void {
  const report = useEffectEvent(onLongAway);
  useEffect(() => {
    let leftAt: number | undefined;
    return onAppStateChange((state) => {
      const wasAway = leftAt !== undefined && Date.now() - leftAt > AWAY_MS;
      leftAt = state === 'active' ? undefined : (leftAt ?? Date.now());
      if (state === 'active' && wasAway) report();
    });
  }, []);
}
