/*
 * Finnish news title and labels for the types of news item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Uutiset',
  type: {
    challenge: 'Haaste',
    group: 'Yhteisöryhmä',
    product: 'Tuote',
    subscription: 'Tilaus',
  },
};
