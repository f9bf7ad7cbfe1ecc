/*
 * Danish headings that sort calendar entries into missed, planned, performed and notes.
 */
import type { Section } from '@/i18n/types';

export const calendar_sections: Section<'calendar_sections'> = {
  missed: 'Misset',
  planned: 'Planlagt',
  performed: 'Gennemført',
  notations: 'Noter',
};
