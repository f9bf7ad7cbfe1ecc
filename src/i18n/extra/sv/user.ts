/*
 * Words a nameless member and a failed save of values in Swedish.
 */
import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Medlem',
  preferences_failed: 'Något gick fel när värdena skulle sparas.',
};
