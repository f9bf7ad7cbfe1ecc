import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Opgaver',
  },
  add_favourite: 'Føj til favoritter',
  remove_favourite: 'Fjern fra favoritter',
};
