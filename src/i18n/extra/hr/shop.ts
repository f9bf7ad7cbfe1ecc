/*
 * Croatian shop texts for favourites, plans and payments still in doubt.
 */
import type { shop as english } from '../en/shop';

/**
 * pay_again must keep its condition: the last payment may still arrive, so the member should pay
 * again only when sure it failed.
 */
export const shop: typeof english = {
  product_type: {
    task: 'Zadaci',
  },
  add_favourite: 'Dodaj u favorite',
  remove_favourite: 'Ukloni iz favorita',
  no_favourites: 'Ovdje ćeš pronaći proizvode označene kao favorite',
  choose_plan: 'Odaberi paket',
  training_of: 'Trening: {{name}}',
  training_selection: 'Odabir treninga',
  type: 'Vrsta',
  payment_unchecked: 'Tvoju uplatu još nije bilo moguće provjeriti.',
  pay_again: 'Tvoja zadnja uplata možda je još na putu. Plati ponovno samo ako sigurno znaš da nije uspjela.',
};
