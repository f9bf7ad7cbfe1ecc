import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Uppgifter',
  },
  add_favourite: 'Lägg till i favoriter',
  remove_favourite: 'Ta bort från favoriter',
};
