/*
 * Holds the Swedish news title and a label for each type of news item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Nyheter',
  type: {
    challenge: 'Utmaning',
    group: 'Social grupp',
    product: 'Produkt',
    subscription: 'Prenumeration',
  },
};
