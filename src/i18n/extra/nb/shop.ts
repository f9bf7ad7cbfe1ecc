/*
 * Norwegian shop texts for favourites, plans and payments still in doubt.
 */
import type { shop as english } from '../en/shop';

/**
 * pay_again must keep its condition, since a payment that is merely late would otherwise be made
 * twice.
 */
export const shop: typeof english = {
  product_type: {
    task: 'Oppgaver',
  },
  add_favourite: 'Legg til i favoritter',
  remove_favourite: 'Fjern fra favoritter',
  no_favourites: 'Her finner du produktene som du har merket som favoritter',
  choose_plan: 'Velg opplegg',
  training_of: 'Trening: {{name}}',
  training_selection: 'Velg trening',
  type: 'Type',
  payment_unchecked: 'Betalingen din kunne ikke kontrolleres ennå.',
  pay_again:
    'Den siste betalingen din kan fortsatt være på vei. Betal bare på nytt hvis du er sikker på at den ikke gikk gjennom.',
};
