/*
 * German texts for asking whether to notify the user when a coach writes.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Mitteilungen einschalten',
  permission_alert_question: 'Möchtest du eine Mitteilung erhalten, wenn dein Coach dir schreibt?',
  settings: 'Einstellungen',
};
