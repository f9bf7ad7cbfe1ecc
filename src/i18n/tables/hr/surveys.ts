/*
 * Croatian confirmation that the user's survey answers have been sent.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Poslano',
  sent_text: 'Tvoji su odgovori poslani.',
};
