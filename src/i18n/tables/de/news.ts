/*
 * German heading for news and, nested under type, a label for each kind of item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Neuigkeiten',
  type: {
    challenge: 'Challenge',
    group: 'Community-Gruppe',
    product: 'Produkt',
    subscription: 'Abo',
  },
};
