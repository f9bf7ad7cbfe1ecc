/*
 * Danish heading for news and, nested under type, a label for each kind of news item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Nyheder',
  type: {
    challenge: 'Udfordring',
    group: 'Social gruppe',
    product: 'Produkt',
    subscription: 'Abonnement',
  },
};
