/*
 * Croatian news title and the labels for four kinds of item.
 */
import type { Section } from '@/i18n/types';

export const news: Section<'news'> = {
  title: 'Novosti',
  type: {
    challenge: 'Izazov',
    group: 'Grupa zajednice',
    product: 'Proizvod',
    subscription: 'Pretplata',
  },
};
