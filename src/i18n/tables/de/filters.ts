import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Wo',
    target: 'Ziel',
    duration: 'Dauer',
    equipment: 'Ausrüstung',
    body_weight: 'Körpergewicht',
  },
  result: {
    nbr_of_hits: 'Treffer: {{nbrOfHits}}',
    no_filter: 'Kein Filter',
  },
};
