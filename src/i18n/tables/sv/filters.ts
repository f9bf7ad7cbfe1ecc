import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Var',
    target: 'Mål',
    duration: 'Längd',
    equipment: 'Utrustning',
    body_weight: 'Kroppsvikt',
  },
  result: {
    nbr_of_hits: 'Antal träffar: {{nbrOfHits}}',
    no_filter: 'Inget filter',
  },
};
