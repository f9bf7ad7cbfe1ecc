/*
 * Maps plural day keys to Finnish forms meaning "on Mondays" and so on, for recurring days.
 */
import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {
  mondays: 'Maanantaisin',
  tuesdays: 'Tiistaisin',
  wednesdays: 'Keskiviikkoisin',
  thursdays: 'Torstaisin',
  fridays: 'Perjantaisin',
  saturdays: 'Lauantaisin',
  sundays: 'Sunnuntaisin',
};
