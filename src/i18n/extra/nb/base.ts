/*
 * Empty Norwegian table, valid only while the English type requires no key.
 */
import type { base as english } from '../en/base';

export const base: typeof english = {};
