import type { userData as english } from '../en/user';

export const userData: typeof english = {
  preferences_failed: 'Noe gikk galt da verdiene skulle lagres.',
};
