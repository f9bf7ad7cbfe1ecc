/*
 * Returns the same attributes for any text, leaving the speaking to the browser.
 */
import type * as Phone from './useSpoken';

const liveRegion = { 'aria-live': 'polite' };

export const useSpoken: typeof Phone.useSpoken = () => liveRegion;
