/*
 * Maps English month keys to Finnish month names, capitalised to stand alone and listed in
 * calendar order.
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Tammikuu',
  february: 'Helmikuu',
  march: 'Maaliskuu',
  april: 'Huhtikuu',
  may: 'Toukokuu',
  june: 'Kesäkuu',
  july: 'Heinäkuu',
  august: 'Elokuu',
  september: 'Syyskuu',
  october: 'Lokakuu',
  november: 'Marraskuu',
  december: 'Joulukuu',
};
