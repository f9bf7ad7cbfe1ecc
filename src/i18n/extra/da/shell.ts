/*
 * Danish texts for the app's frame: going back, pages that fail to load or throw, unread marks and
 * casting.
 */
import type { shell as english } from '../en/shell';

export const shell: typeof english = {
  go_back: 'Gå tilbage',
  load_failed_title: 'Siden kunne ikke indlæses',
  load_failed_text: 'Tjek din forbindelse, og prøv igen.',
  screen_threw_title: 'Noget gik galt på denne side',
  screen_threw_text: 'Resten af appen virker stadig. Prøv igen, eller kom tilbage senere.',
  unread: '{{title}}, nye notifikationer',
  cast: 'Cast til en skærm',
};
