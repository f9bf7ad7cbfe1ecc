import { useEffect } from 'react';
import type * as Phone from './keepAwake';

export const useKeepAwake: typeof Phone.useKeepAwake = () => {
  useEffect(() => {
    // A browser may refuse, as it does for a hidden page; the screen then dims as usual.
    const lock = navigator.wakeLock?.request('screen').catch(() => undefined);
    return () => void lock?.then((held) => held?.release());
  }, []);
};
