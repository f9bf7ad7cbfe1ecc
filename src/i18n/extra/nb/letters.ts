/*
 * Norwegian notice for a text that was also changed on another phone.
 */
import type { letters as english } from '../en/letters';

export const letters: typeof english = {
  changed_title: 'Endret på en annen telefon',
  changed_text: 'Den andre versjonen står nå under din. Behold det du vil fra begge, og lagre på nytt.',
};
