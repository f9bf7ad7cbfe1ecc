/*
 * German coaching table, which holds no entries of its own.
 */
import type { coaching as english } from '../en/coaching';

export const coaching: typeof english = {};
