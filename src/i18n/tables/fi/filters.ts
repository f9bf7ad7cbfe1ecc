/*
 * Finnish labels for the product filters and their result line; {{nbrOfHits}} must stay verbatim,
 * since substitution matches it by name.
 */
import type { Section } from '@/i18n/types';

export const filters: Section<'filters'> = {
  products: {
    where: 'Missä haluat treenata',
    target: 'Päätavoite',
    duration: 'Kesto',
    equipment: 'Käytettävät välineet',
    body_weight: 'Kehonpaino',
  },
  result: {
    nbr_of_hits: 'Osumia: {{nbrOfHits}}',
    no_filter: 'Ei suodatinta',
  },
};
