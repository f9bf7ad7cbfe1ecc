import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontooplysninger:',
  coins: 'Mønter: {{coins}}',
  qr_code: 'QR-kode for medlem {{id}}',
  code_unsure:
    'Koden er allerede brugt eller gælder ikke længere. Hvis dit første forsøg gik igennem, finder du det, den giver, på din konto.',
};
