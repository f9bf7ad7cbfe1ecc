/*
 * Holds the German confirmation for answers that have been submitted.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Gesendet',
  sent_text: 'Deine Antworten wurden übermittelt.',
};
