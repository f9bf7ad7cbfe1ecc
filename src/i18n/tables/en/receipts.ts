/**
 * Supplies the English texts for choosing a period, viewing its payments and sending the receipts.
 * {{iap_provider}} marks where the name of the purchase platform goes, and 'Android' and 'iOS' are
 * kept as strings of their own. date_picker.title heads the picker and is separate from the
 * top-level title, 'Receipts'.
 */
export const receipts = {
  payments: 'Payments',
  choose_period: 'Choose period',
  from: 'From',
  to: 'To',
  your_payments: 'Payments made during the period',
  no_receipts_placeholder: 'No payments for selected period.',
  send_receipts_button: 'Send receipts',
  sending_receipts_button: 'Sending...',
  date_picker: {
    title: 'Choose date',
    select: 'Select',
    cancel: 'Cancel',
  },
  iap_info: 'Is not included in the receipts',
  iap_read_more: 'Read more',
  iap_read_more_content:
    'This purchase was made via {{iap_provider}} and will not be included in our receipt. Receipt for this purchase has been sent separately at the time of purchase' +
    'time of purchase.',
  iap_provider_android: 'Android',
  iap_provider_ios: 'iOS',
  title: 'Receipts',
  send_receipts_info: 'Send receipts:',
  to_email: 'to email address:',
  personal_number: 'Enter social security number',
  receipts_sent_info: 'Your receipts have been sent!',
};
