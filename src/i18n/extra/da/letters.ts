/*
 * Danish notice for a text that was also changed on another phone.
 */
import type { letters as english } from '../en/letters';

export const letters: typeof english = {
  changed_title: 'Ændret på en anden telefon',
  changed_text: 'Den anden version står nu under din. Behold det, du vil, fra begge, og gem igen.',
};
