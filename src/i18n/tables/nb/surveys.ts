/*
 * Norwegian confirmation that the user's survey answers have been submitted.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Sendt',
  sent_text: 'Svarene dine er sendt inn.',
};
