/*
 * Danish texts for the account settings. `{{coins}}` and `{{id}}` are parameters and keep these
 * names.
 */
import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontooplysninger:',
  coins: 'Mønter: {{coins}}',
  qr_code: 'QR-kode for medlem {{id}}',
  code_unsure:
    'Koden er allerede brugt eller gælder ikke længere. Hvis dit første forsøg gik igennem, er den allerede føjet til din konto.',
};
