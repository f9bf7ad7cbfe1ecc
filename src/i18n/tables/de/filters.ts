/*
 * German product filter labels and result texts; {{nbrOfHits}} takes the count, so 12 gives
 * "Treffer: 12".
 */
import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Wo möchtest du trainieren',
    target: 'Hauptziel',
    duration: 'Dauer',
    equipment: 'Verwendete Ausrüstung',
    body_weight: 'Körpergewicht',
  },
  result: {
    nbr_of_hits: 'Treffer: {{nbrOfHits}}',
    no_filter: 'Kein Filter',
  },
};
