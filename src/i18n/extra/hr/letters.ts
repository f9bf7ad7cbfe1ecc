/*
 * Croatian notice for a text that was also changed on another phone.
 */
import type { letters as english } from '../en/letters';

export const letters: typeof english = {
  changed_title: 'Promijenjeno na drugom telefonu',
  changed_text: 'Druga verzija sada stoji ispod tvoje. Zadrži što želiš iz obje i spremi ponovno.',
};
