/*
 * Resolves at once and does nothing, so callers need no platform check.
 */
import type * as Phone from './videoCache';

/** Browsers see to theirs. */
export const boundVideoCache: typeof Phone.boundVideoCache = async () => {};

export const clearVideoCache: typeof Phone.clearVideoCache = async () => {};
