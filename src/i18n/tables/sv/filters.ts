/*
 * Holds the Swedish filter texts in two groups, products and result.
 */
import type { Section } from '@/i18n/types';

/**
 * {{nbrOfHits}} is a slot: with 12 hits the text reads "Antal träffar: 12". Its name must stay
 * untranslated.
 */
export const filters: Section<'filters'> = {
  products: {
    where: 'Var vill du träna',
    target: 'Huvudmål',
    duration: 'Längd',
    equipment: 'Utrustning att använda',
    body_weight: 'Kroppsvikt',
  },
  result: {
    nbr_of_hits: 'Antal träffar: {{nbrOfHits}}',
    no_filter: 'Inget filter',
  },
};
