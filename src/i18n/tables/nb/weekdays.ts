/*
 * Gives the Norwegian plural weekday names, such as "Mandager" under mondays, as the weekdays
 * section.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Mandager',
  tuesdays: 'Tirsdager',
  wednesdays: 'Onsdager',
  thursdays: 'Torsdager',
  fridays: 'Fredager',
  saturdays: 'Lørdager',
  sundays: 'Søndager',
};
