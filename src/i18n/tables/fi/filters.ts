import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Missä',
    target: 'Tavoite',
    duration: 'Kesto',
    equipment: 'Välineet',
    body_weight: 'Kehonpaino',
  },
  result: {
    nbr_of_hits: 'Osumia: {{nbrOfHits}}',
    no_filter: 'Ei suodatinta',
  },
};
