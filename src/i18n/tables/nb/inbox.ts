/*
 * Norwegian chat texts that offer a notification when the coach writes.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Slå på varsler',
  permission_alert_question: 'Vil du få et varsel når coachen din skriver til deg?',
  settings: 'Innstillinger',
};
