/*
 * Finnish chat texts: the prompt to enable notifications for coach messages, and a settings label.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {
  permission_alert_title: 'Ota ilmoitukset käyttöön',
  permission_alert_question: 'Haluatko ilmoituksen, kun valmentajasi lähettää sinulle viestin?',
  settings: 'Asetukset',
};
