export const shop = {
  product_type: {
    task: 'Tasks',
  },
  add_favourite: 'Add to favorites',
  remove_favourite: 'Remove from favorites',
};
