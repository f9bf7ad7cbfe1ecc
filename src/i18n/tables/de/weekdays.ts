/*
 * Holds the German weekday names in their recurring form, as in 'Montags' for every Monday.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Montags',
  tuesdays: 'Dienstags',
  wednesdays: 'Mittwochs',
  thursdays: 'Donnerstags',
  fridays: 'Freitags',
  saturdays: 'Samstags',
  sundays: 'Sonntags',
};
