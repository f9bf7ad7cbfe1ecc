/*
 * Gives the Swedish singular weekday names, "Måndag" under monday; the plurals are in weekdays.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {
  monday: 'Måndag',
  tuesday: 'Tisdag',
  wednesday: 'Onsdag',
  thursday: 'Torsdag',
  friday: 'Fredag',
  saturday: 'Lördag',
  sunday: 'Söndag',
};
