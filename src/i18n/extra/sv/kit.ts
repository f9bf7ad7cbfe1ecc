/*
 * Swedish labels for general interface controls and for empty or failed loading states.
 */
import type { kit as english } from '../en/kit';

/**
 * load_failed states the failure and load_failed_hint the remedy, so they work as a pair.
 */
export const kit: typeof english = {
  back: 'Tillbaka',
  previous: 'Föregående',
  more: 'Fler alternativ',
  menu: 'Meny',
  loading: 'Laddar',
  refresh: 'Uppdatera',
  clear_search: 'Rensa sökningen',
  filters: 'Filter',
  empty: 'Inget här ännu',
  load_failed: 'Kunde inte ladda',
  load_failed_hint: 'Kontrollera din anslutning och försök igen.',
};
