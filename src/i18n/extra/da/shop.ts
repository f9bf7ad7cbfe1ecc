/*
 * Danish texts for the shop. `payment_unchecked` and `pay_again` speak of a payment whose outcome
 * is still unknown, so their wording must not say that it failed.
 */
import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Opgaver',
  },
  add_favourite: 'Føj til favoritter',
  remove_favourite: 'Fjern fra favoritter',
  no_favourites: 'Her finder du de produkter, som du har markeret som favoritter',
  choose_plan: 'Vælg et forløb',
  training_of: 'Træning: {{name}}',
  training_selection: 'Vælg træning',
  type: 'Type',
  payment_unchecked: 'Din betaling kunne ikke kontrolleres endnu.',
  pay_again:
    'Din seneste betaling kan stadig være på vej. Betal kun igen, hvis du er sikker på, at den ikke gik igennem.',
};
