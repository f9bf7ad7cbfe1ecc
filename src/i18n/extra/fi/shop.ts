import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Tehtävät',
  },
  add_favourite: 'Lisää suosikkeihin',
  remove_favourite: 'Poista suosikeista',
};
