/*
 * Croatian texts for account details, coins and codes.
 */
import type { settings as english } from '../en/settings';

/**
 * code_unsure also covers a repeated attempt whose first try had already succeeded.
 */
export const settings: typeof english = {
  account_information: 'Podaci o računu:',
  coins: 'Novčići: {{coins}}',
  qr_code: 'QR kod člana {{id}}',
  code_unsure: 'Kod je već iskorišten ili više ne vrijedi. Ako je prvi pokušaj uspio, kod je već dodan na tvoj račun.',
};
