/*
 * Gives the Swedish plural weekday names, "Måndagar" under mondays, as the weekdays section.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Måndagar',
  tuesdays: 'Tisdagar',
  wednesdays: 'Onsdagar',
  thursdays: 'Torsdagar',
  fridays: 'Fredagar',
  saturdays: 'Lördagar',
  sundays: 'Söndagar',
};
