/*
 * Holds the Swedish chat section: the question about turning on notifications, and a settings
 * label.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Slå på notiser',
  permission_alert_question: 'Vill du få en notis när din coach skickar ett meddelande?',
  settings: 'Inställningar',
};
