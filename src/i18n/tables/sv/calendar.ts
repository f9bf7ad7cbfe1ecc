/*
 * Gives the Swedish labels of the calendar_sections section, from missed to notations.
 */
import type { Section } from '@/i18n/types';

export const calendar_sections: Section<'calendar_sections'> = {
  missed: 'Missat',
  planned: 'Planerat',
  performed: 'Genomfört',
  notations: 'Noteringar',
};
