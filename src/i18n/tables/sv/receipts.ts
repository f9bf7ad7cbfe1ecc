/*
 * Holds the Swedish texts for listing payments in a period and sending the receipts by e-mail.
 */
import type { Section } from '@/i18n/types';

/**
 * {{iap_provider}} takes a store platform's name: with "iOS" the text begins "Köpet gjordes via
 * iOS". to_email starts in lower case because it reads as a continuation, not a heading.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Betalningar',
  choose_period: 'Välj period',
  from: 'Från',
  to: 'Till',
  your_payments: 'Betalningar under perioden',
  no_receipts_placeholder: 'Inga betalningar under perioden.',
  send_receipts_button: 'Skicka kvitton',
  sending_receipts_button: 'Skickar...',
  date_picker: {
    title: 'Välj datum',
    select: 'Välj',
    cancel: 'Avbryt',
  },
  iap_info: 'Ingår inte i kvittona',
  iap_read_more: 'Läs mer',
  iap_read_more_content:
    'Köpet gjordes via {{iap_provider}} och ingår inte i de här kvittona. Du fick kvittot vid köptillfället.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Kvitton',
  send_receipts_info: 'Skicka kvitton:',
  to_email: 'till e-postadress:',
  personal_number: 'Ange personnummer',
  receipts_sent_info: 'Dina kvitton har skickats till din e-postadress.',
};
