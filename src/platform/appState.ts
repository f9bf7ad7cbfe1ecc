/*
 * Narrows React Native's app states to three and lets callers wait for the foreground.
 */
import { AppState } from 'react-native';

export type AppActivity = 'active' | 'inactive' | 'background';

export function onAppStateChange(listener: (state: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(state === 'active' || state === 'background' ? state : 'inactive'),
  );
  return () => subscription.remove();
}

/** Resolves once the app is on the screen. */
export const isInFront = (): Promise<void> =>
  new Promise((resolve) => {
    // The listener hears only of changes, so without this an app already in front would wait for
    // its next return.
    if (AppState.currentState === 'active') return resolve();
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
