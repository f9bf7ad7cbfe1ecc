/*
 * Norwegian labels for general interface controls and for empty or failed loading states.
 */
import type { kit as english } from '../en/kit';

/**
 * load_failed_hint matches load_failed_text in shell.ts word for word.
 */
export const kit: typeof english = {
  back: 'Tilbake',
  previous: 'Forrige',
  more: 'Flere handlinger',
  menu: 'Meny',
  loading: 'Laster',
  refresh: 'Oppdater',
  clear_search: 'Tøm søket',
  filters: 'Filtre',
  empty: 'Ingenting her ennå',
  load_failed: 'Kunne ikke laste inn',
  load_failed_hint: 'Sjekk tilkoblingen og prøv igjen.',
};
