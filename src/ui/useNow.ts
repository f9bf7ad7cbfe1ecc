import { useSyncExternalStore } from 'react';
import { type Day, today } from '@/lib/days';
import { onAppStateChange } from '@/platform/appState';

// What a component calls as it is drawn, the compiler keeps until an argument changes. The clock is none, so `today()`
// and `Date.now()` would stand still there for as long as the screen is open.

const MINUTE_MS = 60_000;

const listeners = new Set<() => void>();
let stopClock = () => {};

function startClock(): () => void {
  let nextMinute: ReturnType<typeof setTimeout>;
  const tick = () => {
    clearTimeout(nextMinute);
    nextMinute = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS));
    for (const listener of listeners) listener();
  };
  tick();
  // A phone's timers rest while the app is away.
  const stopListening = onAppStateChange((state) => state === 'active' && tick());
  return () => {
    clearTimeout(nextMinute);
    stopListening();
  };
}

function onTick(listener: () => void): () => void {
  if (listeners.size === 0) stopClock = startClock();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stopClock();
  };
}

/** Today, also once midnight has passed or the app comes back another day. */
export const useToday = (): Day => useSyncExternalStore(onTick, today);

const thisMinute = () => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS;

/** The present minute as a time in milliseconds, which moves on by itself. */
export const useNow = (): number => useSyncExternalStore(onTick, thisMinute);
