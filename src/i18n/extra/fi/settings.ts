/*
 * Finnish texts for account details, coins and codes.
 */
import type { settings as english } from '../en/settings';

/**
 * code_unsure tells the user that an earlier try may already have worked.
 */
export const settings: typeof english = {
  account_information: 'Tilin tiedot:',
  coins: 'Kolikot: {{coins}}',
  qr_code: 'Jäsenen {{id}} QR-koodi',
  code_unsure:
    'Koodi on jo käytetty tai se ei ole enää voimassa. Jos ensimmäinen yrityksesi meni läpi, koodi on jo lisätty tilillesi.',
};
