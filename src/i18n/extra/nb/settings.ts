/*
 * Norwegian texts for account details, coins and codes.
 */
import type { settings as english } from '../en/settings';

/**
 * code_unsure opens like code_failed_expired in common.ts, then adds the case where the first
 * attempt succeeded.
 */
export const settings: typeof english = {
  account_information: 'Kontoinformasjon:',
  coins: 'Mynter: {{coins}}',
  qr_code: 'QR-kode for medlem {{id}}',
  code_unsure:
    'Koden er allerede brukt eller ikke lenger gyldig. Hvis det første forsøket gikk gjennom, er den allerede lagt til på kontoen din.',
};
