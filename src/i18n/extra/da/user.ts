/*
 * Danish fallback name for a member and a failed-save message.
 */
import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Medlem',
  preferences_failed: 'Noget gik galt, da værdierne skulle gemmes.',
};
