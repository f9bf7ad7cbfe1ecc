/*
 * German labels for general controls, and texts for empty or failed loads.
 */
import type { kit as english } from '../en/kit';

/**
 * load_failed names the failure, load_failed_hint says what to try.
 */
export const kit: typeof english = {
  back: 'Zurück',
  previous: 'Vorherige',
  more: 'Weitere Aktionen',
  menu: 'Menü',
  loading: 'Wird geladen',
  refresh: 'Aktualisieren',
  clear_search: 'Suche löschen',
  filters: 'Filter',
  empty: 'Hier ist noch nichts',
  load_failed: 'Laden fehlgeschlagen',
  load_failed_hint: 'Prüfe deine Verbindung und versuche es erneut.',
};
