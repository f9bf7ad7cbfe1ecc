import { onAppStateChange } from './appState';

const listeners = new Set<() => void>();
let isAway = false;

// From the first moment on: what fails while the app is away must hear of its return, too.
onAppStateChange((state) => {
  if (state === 'background') isAway = true;
  // A look at the system's own menus leaves the app inactive only.
  if (state !== 'active' || !isAway) return;
  isAway = false;
  for (const listener of [...listeners]) listener();
});

/** Calls back when the member comes back to the app. */
export function onAppReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
