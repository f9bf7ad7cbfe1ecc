/*
 * Danish message for values that could not be saved.
 */
import type { userData as english } from '../en/userData';

export const userData: typeof english = {
  preferences_failed: 'Noget gik galt, da værdierne skulle gemmes.',
};
