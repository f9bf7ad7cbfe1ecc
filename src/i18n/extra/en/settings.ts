export const settings = {
  account_information: 'Account information:',
  coins: 'Coins: {{coins}}',
  qr_code: 'QR code for member {{id}}',
};
