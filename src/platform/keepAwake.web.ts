import { useEffect } from 'react';
import { onAppStateChange } from './appState';
import type * as Phone from './keepAwake';

// A browser may refuse, as it does for a hidden page; the screen then dims as usual.
const requestLock = () => navigator.wakeLock?.request('screen').catch(() => undefined);

export const useKeepAwake: typeof Phone.useKeepAwake = (wanted = true) => {
  useEffect(() => {
    if (!wanted) return;
    let lock = requestLock();
    const release = () => void lock?.then((held) => held?.release());
    // The browser takes the lock away whenever the page is hidden.
    const stopWatching = onAppStateChange((state) => {
      if (state !== 'active') return;
      release();
      lock = requestLock();
    });
    return () => {
      stopWatching();
      release();
    };
  }, [wanted]);
};
