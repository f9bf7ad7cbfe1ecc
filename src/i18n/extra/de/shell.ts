/*
 * German texts for the frame around the screens: going back, casting, and pages that fail.
 */
import type { shell as english } from '../en/shell';

/**
 * A failed load points to the connection, a screen that threw does not.
 */
export const shell: typeof english = {
  go_back: 'Zurückgehen',
  load_failed_title: 'Die Seite wurde nicht geladen',
  load_failed_text: 'Prüfe deine Verbindung und versuche es erneut.',
  screen_threw_title: 'Auf dieser Seite ist etwas schiefgelaufen',
  screen_threw_text: 'Der Rest der App funktioniert weiterhin. Versuche es erneut oder komm später wieder.',
  unread: '{{title}}, neue Mitteilungen',
  cast: 'Auf einen Bildschirm streamen',
};
