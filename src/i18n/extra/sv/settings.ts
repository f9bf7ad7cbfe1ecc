import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontoinformation:',
  coins: 'Mynt: {{coins}}',
  qr_code: 'QR-kod för medlem {{id}}',
};
