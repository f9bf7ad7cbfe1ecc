/*
 * Supplies the German texts for picking a period, listing its payments and sending the receipts by
 * mail. The date picker labels sit in a nested object, the rest is flat.
 */
import type { Section } from '@/i18n/types';

/**
 * {{iap_provider}} in iap_read_more_content is a placeholder and must keep its exact spelling in a
 * reworded text. With iap_provider_android in its place the sentence begins 'Dieser Kauf lief über
 * Android'.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Zahlungen',
  choose_period: 'Zeitraum wählen',
  from: 'Von',
  to: 'Bis',
  your_payments: 'Zahlungen im Zeitraum',
  no_receipts_placeholder: 'Keine Zahlungen in diesem Zeitraum.',
  send_receipts_button: 'Belege senden',
  sending_receipts_button: 'Wird gesendet...',
  date_picker: {
    title: 'Datum wählen',
    select: 'Auswählen',
    cancel: 'Abbrechen',
  },
  iap_info: 'Nicht in den Belegen enthalten',
  iap_read_more: 'Mehr lesen',
  iap_read_more_content:
    'Dieser Kauf lief über {{iap_provider}} und ist in diesen Belegen nicht enthalten. Den Beleg hast du beim Kauf ' +
    'erhalten.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Belege',
  send_receipts_info: 'Belege senden:',
  to_email: 'an die E-Mail-Adresse:',
  personal_number: 'Personenkennziffer eingeben',
  receipts_sent_info: 'Deine Belege wurden an deine E-Mail-Adresse gesendet.',
};
