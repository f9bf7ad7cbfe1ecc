import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { reportError } from './reports';

const report = (error: unknown) => reportError('Could not set the orientation', error);

export const lockToPortrait = (): void => void lockAsync(OrientationLock.PORTRAIT_UP).catch(report);

/** Lets the screen turn with the phone. */
export const unlockOrientation = (): void => void unlockAsync().catch(report);
