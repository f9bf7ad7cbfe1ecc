/*
 * German month names, looked up by the lowercase English month name rather than by number.
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Januar',
  february: 'Februar',
  march: 'März',
  april: 'April',
  may: 'Mai',
  june: 'Juni',
  july: 'Juli',
  august: 'August',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'Dezember',
};
