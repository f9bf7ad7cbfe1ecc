/*
 * Provides the Finnish texts for choosing a period, viewing its payments and sending the receipts
 * by email.
 */
import type { Section } from '@/i18n/types';

/**
 * {{iap_provider}} is joined by a hyphen to the Finnish word for app store, so a bare name works:
 * "iOS" gives "iOS-sovelluskaupassa". That text explains why store purchases are left out of these
 * receipts.
 */
export const receipts: Section<'receipts'> = {
  payments: 'Maksut',
  choose_period: 'Valitse ajanjakso',
  from: 'Alkaen',
  to: 'Päättyen',
  your_payments: 'Ajanjakson maksut',
  no_receipts_placeholder: 'Ei maksuja tällä ajanjaksolla.',
  send_receipts_button: 'Lähetä kuitit',
  sending_receipts_button: 'Lähetetään...',
  date_picker: {
    title: 'Valitse päivä',
    select: 'Valitse',
    cancel: 'Peruuta',
  },
  iap_info: 'Ei sisälly kuitteihin',
  iap_read_more: 'Lue lisää',
  iap_read_more_content:
    'Tämä osto tehtiin {{iap_provider}}-sovelluskaupassa, eikä se sisälly näihin kuitteihin. Sait siitä kuitin ' +
    'ostohetkellä.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Kuitit',
  send_receipts_info: 'Lähetä kuitit:',
  to_email: 'sähköpostiosoitteeseen:',
  personal_number: 'Anna henkilötunnus',
  receipts_sent_info: 'Kuitit on lähetetty sähköpostiisi.',
};
