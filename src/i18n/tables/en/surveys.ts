/**
 * Holds the English confirmation for answers that have been submitted.
 */
export const tests = {
  sent_header: 'Sent',
  sent_text: 'Your answers have been submitted.',
};
