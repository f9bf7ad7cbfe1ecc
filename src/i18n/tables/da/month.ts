/*
 * Danish month names, capitalised, looked up by the lowercase English month name rather than by
 * number.
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Januar',
  february: 'Februar',
  march: 'Marts',
  april: 'April',
  may: 'Maj',
  june: 'Juni',
  july: 'Juli',
  august: 'August',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'December',
};
