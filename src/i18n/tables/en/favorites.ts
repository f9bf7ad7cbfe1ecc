/**
 * Holds the English favorites title and, under delete, the text for a deletion in progress.
 */
export const favorites = {
  title: 'My favorites',
  delete: 'Deleting...',
};
