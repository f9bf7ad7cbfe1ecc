/*
 * Croatian texts for choosing a period, viewing its payments and having the receipts sent by
 * e-mail.
 */
import type { Section } from '@/i18n/types';

/**
 * The word "sustava" carries the case ending, so the name in {{iap_provider}} stays unchanged:
 * "putem sustava Android". The to_email text starts in lower case because it continues the
 * send_receipts_info phrase.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Uplate',
  choose_period: 'Odaberi razdoblje',
  from: 'Od',
  to: 'Do',
  your_payments: 'Plaćanja u razdoblju',
  no_receipts_placeholder: 'U ovom razdoblju nema uplata.',
  send_receipts_button: 'Pošalji račune',
  sending_receipts_button: 'Slanje...',
  date_picker: {
    title: 'Odaberi datum',
    select: 'Odaberi',
    cancel: 'Odustani',
  },
  iap_info: 'Nije uključeno u račune',
  iap_read_more: 'Pročitaj više',
  iap_read_more_content:
    'Ova je kupnja obavljena putem sustava {{iap_provider}} i nije dio ovih računa. Račun za nju izdan je u trenutku ' +
    'kupnje.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Računi',
  send_receipts_info: 'Pošalji račune:',
  to_email: 'na adresu e-pošte:',
  personal_number: 'Unesi osobni identifikacijski broj',
  receipts_sent_info: 'Računi su poslani na tvoju adresu e-pošte.',
};
