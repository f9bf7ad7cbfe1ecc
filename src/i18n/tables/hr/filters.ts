/*
 * Croatian labels for the product filters and their result line, where {{nbrOfHits}} receives the
 * count: 12 ends it with "12".
 */
import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Gdje želiš vježbati',
    target: 'Glavni cilj',
    duration: 'Trajanje',
    equipment: 'Oprema za vježbanje',
    body_weight: 'Vlastita težina',
  },
  result: {
    nbr_of_hits: 'Rezultati filtra: {{nbrOfHits}}',
    no_filter: 'Bez filtra',
  },
};
