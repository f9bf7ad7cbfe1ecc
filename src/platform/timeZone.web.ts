import type * as Phone from './timeZone';

/** A browser follows the clock by itself. */
export const noteTimeZone: typeof Phone.noteTimeZone = () => {};

export const isElsewhere: typeof Phone.isElsewhere = () => false;
