/*
 * Danish weekday names in the plural, "Mandage" for Mondays, keyed by English plurals.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Mandage',
  tuesdays: 'Tirsdage',
  wednesdays: 'Onsdage',
  thursdays: 'Torsdage',
  fridays: 'Fredage',
  saturdays: 'Lørdage',
  sundays: 'Søndage',
};
