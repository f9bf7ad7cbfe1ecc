import type { settings as english } from '../en/settings';

export const settings: typeof english = {
  account_information: 'Kontoinformationen:',
  coins: 'Münzen: {{coins}}',
  qr_code: 'QR-Code für Mitglied {{id}}',
};
