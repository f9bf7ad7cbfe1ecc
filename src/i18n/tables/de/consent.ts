/*
 * German sentence openings whose trailing space separates them from the text appended after.
 */
import type { Section } from '@/i18n/types';

export const consent: Section<'consent'> = {
  info: 'Deine Workouts sind sichtbar für: ',
  optionText: 'Ändern kannst du das unter ',
};
