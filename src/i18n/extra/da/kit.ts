/*
 * Danish labels for general controls and for lists that are loading, empty or could not be loaded.
 */
import type { kit as english } from '../en/kit';

export const kit: typeof english = {
  back: 'Tilbage',
  previous: 'Forrige',
  more: 'Flere handlinger',
  menu: 'Menu',
  loading: 'Indlæser',
  refresh: 'Opdater',
  clear_search: 'Ryd søgningen',
  filters: 'Filtre',
  empty: 'Her er intet endnu',
  load_failed: 'Kunne ikke indlæse',
  load_failed_hint: 'Tjek din forbindelse, og prøv igen.',
};
