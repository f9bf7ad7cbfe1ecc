import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Hvor',
    target: 'Mål',
    duration: 'Varighed',
    equipment: 'Udstyr',
    body_weight: 'Kropsvægt',
  },
  result: {
    nbr_of_hits: 'Antal resultater: {{nbrOfHits}}',
    no_filter: 'Intet filter',
  },
};
