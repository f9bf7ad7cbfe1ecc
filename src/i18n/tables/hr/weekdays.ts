/*
 * Croatian weekdays in the instrumental, meaning "on Mondays", not plain day names.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Ponedjeljkom',
  tuesdays: 'Utorkom',
  wednesdays: 'Srijedom',
  thursdays: 'Četvrtkom',
  fridays: 'Petkom',
  saturdays: 'Subotom',
  sundays: 'Nedjeljom',
};
