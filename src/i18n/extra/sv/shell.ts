/*
 * Words the app's frame in Swedish: going back, failed loads, broken screens, unread marks and
 * casting.
 */
import type { shell as english } from '../en/shell';

/**
 * A title of "Hem" makes unread read "Hem, nya notiser", so the title has to come already
 * translated.
 */
export const shell: typeof english = {
  go_back: 'Gå tillbaka',
  load_failed_title: 'Sidan kunde inte laddas',
  load_failed_text: 'Kontrollera din anslutning och försök igen.',
  screen_threw_title: 'Något gick fel på den här sidan',
  screen_threw_text: 'Resten av appen fungerar fortfarande. Försök igen eller kom tillbaka senare.',
  unread: '{{title}}, nya notiser',
  cast: 'Casta till en skärm',
};
