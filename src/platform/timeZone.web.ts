import type * as Phone from './timeZone';

/** A browser follows the clock by itself. */
export const isElsewhere: typeof Phone.isElsewhere = () => false;
