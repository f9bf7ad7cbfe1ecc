/*
 * Answers false without any state or effect.
 */
import type * as Phone from './useScreenReader';

export const useScreenReader: typeof Phone.useScreenReader = () => false;
