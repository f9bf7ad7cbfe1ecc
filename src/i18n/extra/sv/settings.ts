/*
 * Words the account and member code texts of the settings in Swedish.
 */
import type { settings as english } from '../en/settings';

/**
 * code_unsure covers a repeated attempt too: the code may be refused because the first try already
 * went through.
 */
export const settings: typeof english = {
  account_information: 'Kontoinformation:',
  coins: 'Mynt: {{coins}}',
  qr_code: 'QR-kod för medlem {{id}}',
  code_unsure:
    'Koden är redan använd eller gäller inte längre. Om ditt första försök gick igenom har den redan lagts till på ditt konto.',
};
