/*
 * Norwegian news title and the labels for four kinds of item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Nyheter',
  type: {
    challenge: 'Utfordring',
    group: 'Sosial gruppe',
    product: 'Produkt',
    subscription: 'Abonnement',
  },
};
