/*
 * German fallback name for a member and a failed-save message.
 */
import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Mitglied',
  preferences_failed: 'Beim Speichern der Werte ist etwas schiefgelaufen.',
};
