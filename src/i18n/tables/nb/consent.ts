/*
 * Norwegian sentence openings; the trailing spaces keep the following text apart.
 */
import type { Section } from '@/i18n/types';

export const consent: Section<'consent'> = {
  info: 'Øktene dine vises for ',
  optionText: 'Du kan endre dette under ',
};
