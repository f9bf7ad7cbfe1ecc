/*
 * Norwegian texts for choosing a period, viewing its payments and having the receipts sent by
 * e-mail.
 */
import type { Section } from '@/i18n/types';

/**
 * In-app purchases are described as outside these receipts, and {{iap_provider}} says where one
 * was made: "via Android". The to_email text continues the send_receipts_info phrase, hence its
 * lower-case start.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Betalinger',
  choose_period: 'Velg periode',
  from: 'Fra',
  to: 'Til',
  your_payments: 'Betalinger i perioden',
  no_receipts_placeholder: 'Ingen betalinger i denne perioden.',
  send_receipts_button: 'Send kvitteringer',
  sending_receipts_button: 'Sender...',
  date_picker: {
    title: 'Velg dato',
    select: 'Velg',
    cancel: 'Avbryt',
  },
  iap_info: 'Er ikke med i kvitteringene',
  iap_read_more: 'Les mer',
  iap_read_more_content:
    'Kjøpet ble gjort via {{iap_provider}} og er ikke med i disse kvitteringene. Du fikk kvitteringen da du kjøpte.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Kvitteringer',
  send_receipts_info: 'Send kvitteringer:',
  to_email: 'til e-postadresse:',
  personal_number: 'Oppgi fødselsnummer',
  receipts_sent_info: 'Kvitteringene er sendt til e-postadressen din.',
};
