/*
 * Croatian month names in the nominative, for standing alone; a full date needs the genitive, as
 * in "5. siječnja".
 */
import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {
  january: 'Siječanj',
  february: 'Veljača',
  march: 'Ožujak',
  april: 'Travanj',
  may: 'Svibanj',
  june: 'Lipanj',
  july: 'Srpanj',
  august: 'Kolovoz',
  september: 'Rujan',
  october: 'Listopad',
  november: 'Studeni',
  december: 'Prosinac',
};
