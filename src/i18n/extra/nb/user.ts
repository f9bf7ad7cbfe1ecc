import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Medlem',
  preferences_failed: 'Noe gikk galt da verdiene skulle lagres.',
};
