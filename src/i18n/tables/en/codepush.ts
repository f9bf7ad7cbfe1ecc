/**
 * Holds the English text for an update in progress.
 */
export const codepush = {
  updating: 'Updating',
};
