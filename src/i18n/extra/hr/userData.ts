/*
 * Croatian save error, typed by the English userData module.
 */
import type { userData as english } from '../en/userData';

export const userData: typeof english = {
  preferences_failed: 'Došlo je do pogreške pri spremanju vrijednosti.',
};
