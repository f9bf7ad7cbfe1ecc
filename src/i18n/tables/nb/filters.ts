import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Hvor',
    target: 'Mål',
    duration: 'Varighet',
    equipment: 'Utstyr',
    body_weight: 'Kroppsvekt',
  },
  result: {
    nbr_of_hits: 'Antall treff: {{nbrOfHits}}',
    no_filter: 'Uten filter',
  },
};
