/**
 * English texts for account details, coins, the member's QR code and an unclear code result.
 */
export const settings = {
  account_information: 'Account information:',
  coins: 'Coins: {{coins}}',
  qr_code: 'QR code for member {{id}}',
  code_unsure:
    'The code has been used or is no longer valid. If your first try went through, it has already been added to your account.',
};
