/*
 * Danish confirmation that the user's answers were sent, under the section key tests.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Sendt',
  sent_text: 'Dine svar er sendt.',
};
