/*
 * Norwegian weekday names, capitalised as labels; running text uses lower case.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {
  monday: 'Mandag',
  tuesday: 'Tirsdag',
  wednesday: 'Onsdag',
  thursday: 'Torsdag',
  friday: 'Fredag',
  saturday: 'Lørdag',
  sunday: 'Søndag',
};
