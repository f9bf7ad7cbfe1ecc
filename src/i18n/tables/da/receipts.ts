/*
 * Danish texts for viewing payments in a chosen period and having the receipts emailed, including
 * the date picker labels.
 */
import type { Section } from '@/i18n/types';

/**
 * The {{iap_provider}} marker takes a platform name, so iap_provider_ios gives "via iOS". That
 * sentence explains why such a purchase is left out of these receipts.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Betalinger',
  choose_period: 'Vælg periode',
  from: 'Fra',
  to: 'Til',
  your_payments: 'Betalinger i perioden',
  no_receipts_placeholder: 'Ingen betalinger i denne periode.',
  send_receipts_button: 'Send kvitteringer',
  sending_receipts_button: 'Sender...',
  date_picker: {
    title: 'Vælg dato',
    select: 'Vælg',
    cancel: 'Annuller',
  },
  iap_info: 'Indgår ikke i kvitteringerne',
  iap_read_more: 'Læs mere',
  iap_read_more_content:
    'Købet blev foretaget via {{iap_provider}} og er ikke med i disse kvitteringer. Du fik kvitteringen ved købet.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Kvitteringer',
  send_receipts_info: 'Send kvitteringer:',
  to_email: 'til e-mailadresse:',
  personal_number: 'Angiv CPR-nummer',
  receipts_sent_info: 'Dine kvitteringer er sendt til din e-mailadresse.',
};
