import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Zadaci',
  },
  add_favourite: 'Dodaj u favorite',
  remove_favourite: 'Ukloni iz favorita',
};
