export const favorites = {
  title: 'Favorites',
  delete: 'Deleting...',
};
