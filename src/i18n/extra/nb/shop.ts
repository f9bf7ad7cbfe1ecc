import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Oppgaver',
  },
  add_favourite: 'Legg til i favoritter',
  remove_favourite: 'Fjern fra favoritter',
};
