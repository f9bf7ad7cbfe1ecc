/**
 * English fallback name for a member and a failed-save message.
 */
export const userData = {
  nameless: 'Member',
  preferences_failed: 'Something went wrong when the values were saved.',
};
