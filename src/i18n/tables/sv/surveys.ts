/*
 * Holds the Swedish confirmation, header and text, that answers were sent.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Skickat',
  sent_text: 'Dina svar har skickats in.',
};
