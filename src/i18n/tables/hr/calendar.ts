/*
 * Croatian labels for missed, planned and completed workouts, and for notes.
 */
import type { Section } from '@/i18n/types';

export const calendar_sections: Section<'calendar_sections'> = {
  missed: 'Propušteno',
  planned: 'Planirano',
  performed: 'Odrađeno',
  notations: 'Bilješke',
};
