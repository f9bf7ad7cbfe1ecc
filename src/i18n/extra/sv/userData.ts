/*
 * Holds an empty Swedish table, which compiles only while the English type requires no key.
 */
import type { userData as english } from '../en/userData';

export const userData: typeof english = {};
