/*
 * Gives the full Swedish month names, keyed by the English names in lower case; short month names
 * belong to statistics.short_months instead.
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Januari',
  february: 'Februari',
  march: 'Mars',
  april: 'April',
  may: 'Maj',
  june: 'Juni',
  july: 'Juli',
  august: 'Augusti',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'December',
};
