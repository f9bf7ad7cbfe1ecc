/*
 * Locks the screen upright or lets it turn, and remembers which of the two was asked for last.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { reportError } from './reports';

let locked = true;

const report = (error: unknown) => reportError('Could not set the orientation', error);

export const isLockedToPortrait = (): boolean => locked;

export function lockToPortrait(): void {
  // Set without waiting for the system: a lock that fails is reported, but still counts as locked.
  locked = true;
  lockAsync(OrientationLock.PORTRAIT_UP).catch(report);
}

/** Lets the screen turn with the phone. */
export function unlockOrientation(): void {
  locked = false;
  unlockAsync().catch(report);
}
