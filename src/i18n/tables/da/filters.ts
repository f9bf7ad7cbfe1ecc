/*
 * Danish labels for product filters and their results.
 */
import type { Section } from '@/i18n/types';

/**
 * The count must be passed as nbrOfHits, spelled exactly so, or a missing marker shows.
 */
export const filters: Section<'filters'> = {
  products: {
    where: 'Hvor vil du træne',
    target: 'Hovedmål',
    duration: 'Varighed',
    equipment: 'Udstyr, der skal bruges',
    body_weight: 'Kropsvægt',
  },
  result: {
    nbr_of_hits: 'Antal resultater: {{nbrOfHits}}',
    no_filter: 'Intet filter',
  },
};
