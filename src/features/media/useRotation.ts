import { useEffect } from 'react';
import { isLockedToPortrait, lockToPortrait, unlockOrientation } from '@/platform/orientation';

/** Lets the screen turn while `free`. Afterwards it is upright again, or as it was found (the video mode frees it too). */
export function useRotation(free: boolean, afterwards: 'portrait' | 'as before'): void {
  useEffect(() => {
    if (!free) return;
    const locksAgain = afterwards === 'portrait' || isLockedToPortrait();
    unlockOrientation();
    return locksAgain ? lockToPortrait : undefined;
  }, [free, afterwards]);
}
