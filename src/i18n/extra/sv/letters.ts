/*
 * Swedish notice for a text that was also changed on another phone.
 */
import type { letters as english } from '../en/letters';

export const letters: typeof english = {
  changed_title: 'Ändrad på en annan telefon',
  changed_text: 'Den andra versionen står nu under din. Behåll det du vill av båda och spara igen.',
};
