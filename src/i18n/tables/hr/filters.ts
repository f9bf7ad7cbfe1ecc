import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Gdje',
    target: 'Cilj',
    duration: 'Trajanje',
    equipment: 'Oprema',
    body_weight: 'Vlastita težina',
  },
  result: {
    nbr_of_hits: 'Rezultati filtra: {{nbrOfHits}}',
    no_filter: 'Bez filtra',
  },
};
