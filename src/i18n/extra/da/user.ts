import type { userData as english } from '../en/user';

export const userData: typeof english = {
  preferences_failed: 'Noget gik galt, da værdierne skulle gemmes.',
};
