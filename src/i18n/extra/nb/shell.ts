/*
 * Norwegian texts for navigation and for pages that fail.
 */
import type { shell as english } from '../en/shell';

/**
 * unread adds its notice after the title, so a title "Dagbok" gives "Dagbok, nye varsler".
 */
export const shell: typeof english = {
  go_back: 'Gå tilbake',
  load_failed_title: 'Siden kunne ikke lastes',
  load_failed_text: 'Sjekk tilkoblingen og prøv igjen.',
  screen_threw_title: 'Noe gikk galt på denne siden',
  screen_threw_text: 'Resten av appen virker fortsatt. Prøv igjen, eller kom tilbake senere.',
  unread: '{{title}}, nye varsler',
  cast: 'Cast til en skjerm',
};
