/*
 * Norwegian month names, capitalised for use as labels; inside a sentence or date Norwegian writes
 * them in lower case.
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Januar',
  february: 'Februar',
  march: 'Mars',
  april: 'April',
  may: 'Mai',
  june: 'Juni',
  july: 'Juli',
  august: 'August',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'Desember',
};
