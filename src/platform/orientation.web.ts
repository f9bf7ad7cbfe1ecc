import type * as Phone from './orientation';

// A page has the shape of its window, and cannot ask for another.
export const lockToPortrait: typeof Phone.lockToPortrait = () => {};
export const unlockOrientation: typeof Phone.unlockOrientation = () => {};
export const isLockedToPortrait: typeof Phone.isLockedToPortrait = () => false;
