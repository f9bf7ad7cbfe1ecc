export const settings = {
  account_information: 'Account information:',
  coins: 'Coins: {{coins}}',
  qr_code: 'QR code for member {{id}}',
  minutes_in_week: 'Week {{week}}: {{minutes}} min',
};
