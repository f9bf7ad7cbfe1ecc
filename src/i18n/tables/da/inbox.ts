/*
 * Danish texts for the chat section, including the prompt to turn on notifications.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Slå notifikationer til',
  permission_alert_question: 'Vil du have besked, når din coach skriver til dig?',
  settings: 'Indstillinger',
};
