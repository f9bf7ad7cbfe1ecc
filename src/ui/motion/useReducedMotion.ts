import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

// One listener serves the whole app, so that a list of animated rows does not ask the system once a row.
const listeners = new Set<() => void>();
let reduced = false;
let watching = false;

function update(value: boolean) {
  if (Boolean(value) === reduced) return;
  reduced = !reduced;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  if (!watching) {
    watching = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', update);
    void AccessibilityInfo.isReduceMotionEnabled().then(update);
  }
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** True when the member has asked the system for less movement. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => reduced);
