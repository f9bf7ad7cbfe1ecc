/*
 * Croatian chat texts that offer a notification when the trainer writes.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Uključi obavijesti',
  permission_alert_question: 'Želiš li obavijest kad ti trener pošalje poruku?',
  settings: 'Postavke',
};
