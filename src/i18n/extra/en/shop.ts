export const shop = {
  product_type: {
    task: 'Tasks',
  },
};
