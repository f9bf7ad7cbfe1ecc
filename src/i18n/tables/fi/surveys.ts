/*
 * Finnish confirmation shown after survey answers are sent.
 */
import type { Section } from '@/i18n/types';

export const tests: Section<'tests'> = {
  sent_header: 'Lähetetty',
  sent_text: 'Vastauksesi on lähetetty.',
};
