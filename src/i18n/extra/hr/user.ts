import type { userData as english } from '../en/user';

export const userData: typeof english = {
  preferences_failed: 'Došlo je do pogreške pri spremanju vrijednosti.',
};
