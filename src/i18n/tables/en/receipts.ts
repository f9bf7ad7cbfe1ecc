export const receipts = {
  payments: 'Payments',
  choose_period: 'Choose period',
  from: 'From',
  to: 'To',
  your_payments: 'Your payments',
  no_receipts_placeholder: 'No payments in this period.',
  send_receipts_button: 'Send receipts',
  sending_receipts_button: 'Sending...',
  date_picker: {
    title: 'Select date',
    select: 'Select',
    cancel: 'Cancel',
  },
  iap_info: 'In-app purchase',
  iap_read_more: 'Read more',
  iap_read_more_content:
    'This purchase was made through {{iap_provider}} and is not part of these receipts. You got its receipt at the ' +
    'time of purchase.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Receipts',
  send_receipts_info: 'Send receipts for the period',
  to_email: 'To email address',
  personal_number: 'Include personal identity number',
  receipts_sent_info: 'Your receipts have been sent to your email address.',
};
