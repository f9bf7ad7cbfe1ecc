import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen from dimming and locking while the caller is mounted, or only while `wanted`. */
export function useKeepAwake(wanted = true): void {
  const lock = useId();
  useEffect(() => {
    if (!wanted) return;
    activateKeepAwakeAsync(lock).catch(() => {});
    // Android cannot release the lock once its activity is gone, and has no need to.
    return () => void deactivateKeepAwake(lock).catch(() => {});
  }, [lock, wanted]);
}
