/*
 * Finnish notice that another phone changed the text, leaving both versions to be merged.
 */
import type { letters as english } from '../en/letters';

export const letters: typeof english = {
  changed_title: 'Muutettu toisella puhelimella',
  changed_text: 'Toinen versio on nyt omasi alla. Säilytä molemmista haluamasi ja tallenna uudelleen.',
};
