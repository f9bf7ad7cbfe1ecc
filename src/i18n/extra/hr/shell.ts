/*
 * Croatian texts for navigation and for pages that fail.
 */
import type { shell as english } from '../en/shell';

/**
 * The load_failed pair blames the connection; the screen_threw pair says the rest of the app still
 * works.
 */
export const shell: typeof english = {
  go_back: 'Vrati se',
  load_failed_title: 'Stranica se nije učitala',
  load_failed_text: 'Provjeri vezu i pokušaj ponovno.',
  screen_threw_title: 'Na ovoj stranici nešto je pošlo po zlu',
  screen_threw_text: 'Ostatak aplikacije i dalje radi. Pokušaj ponovno ili se vrati kasnije.',
  unread: '{{title}}, nove obavijesti',
  cast: 'Emitiraj na zaslon',
};
