/*
 * Croatian member label and save error, which table.ts takes as userData.
 */
import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Član',
  preferences_failed: 'Došlo je do pogreške pri spremanju vrijednosti.',
};
