/*
 * Danish openings of two consent sentences; their trailing spaces separate what follows.
 */
import type { Section } from '@/i18n/types';

export const consent: Section<'consent'> = {
  info: 'Dine træninger vises for ',
  optionText: 'Du kan ændre det under ',
};
