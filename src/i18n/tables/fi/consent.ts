/*
 * Gives two Finnish lead-ins about workout visibility; their trailing spaces separate them from
 * whatever follows.
 */
import type { Section } from '@/i18n/types';

export const consent: Section<'consent'> = {
  info: 'Treeniesi näkyvyys: ',
  optionText: 'Voit muuttaa tätä kohdassa ',
};
