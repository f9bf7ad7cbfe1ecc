/*
 * German texts for account details, coins and codes.
 */
import type { settings as english } from '../en/settings';

/**
 * code_unsure covers a retry whose first try may already have counted.
 */
export const settings: typeof english = {
  account_information: 'Kontoinformationen:',
  coins: 'Münzen: {{coins}}',
  qr_code: 'QR-Code für Mitglied {{id}}',
  code_unsure:
    'Der Code wurde bereits eingelöst oder ist nicht mehr gültig. Falls dein erster Versuch geklappt hat, wurde der Code deinem Konto schon hinzugefügt.',
};
