/*
 * Danish survey table, which holds no entries, like the English one.
 */
import type { surveys as english } from '../en/surveys';

export const surveys: typeof english = {};
