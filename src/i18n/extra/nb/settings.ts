import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontoinformasjon:',
  coins: 'Mynter: {{coins}}',
  qr_code: 'QR-kode for medlem {{id}}',
};
