/*
 * Words favourites, training choices and payment doubts for the shop in Swedish.
 */
import type { shop as english } from '../en/shop';

/**
 * The two payment texts leave the outcome open, because a payment that could not be checked may
 * still arrive and paying again could charge twice.
 */
export const shop: typeof english = {
  product_type: {
    task: 'Uppgifter',
  },
  add_favourite: 'Lägg till i favoriter',
  remove_favourite: 'Ta bort från favoriter',
  no_favourites: 'Här hittar du de produkter som du har markerat som favoriter',
  choose_plan: 'Välj upplägg',
  training_of: 'Träning: {{name}}',
  training_selection: 'Välj träning',
  type: 'Typ',
  payment_unchecked: 'Din betalning kunde inte kontrolleras än.',
  pay_again:
    'Din senaste betalning kan fortfarande vara på väg. Betala bara igen om du är säker på att den inte gick igenom.',
};
