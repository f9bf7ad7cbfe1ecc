import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontooplysninger:',
  coins: 'Mønter: {{coins}}',
  qr_code: 'QR-kode for medlem {{id}}',
};
