/*
 * Norwegian filter labels; "Antall treff: {{nbrOfHits}}" puts the count last, so 1 and 12 both
 * read correctly.
 */
import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Hvor vil du trene',
    target: 'Hovedmål',
    duration: 'Varighet',
    equipment: 'Utstyr du vil bruke',
    body_weight: 'Kroppsvekt',
  },
  result: {
    nbr_of_hits: 'Antall treff: {{nbrOfHits}}',
    no_filter: 'Uten filter',
  },
};
