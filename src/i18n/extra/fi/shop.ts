/*
 * Finnish shop texts, which the compiler checks against the English key set.
 */
import type { shop as english } from '../en/shop';

/**
 * The colon in training_of lets a name stand uninflected: Yoga gives "Treenit: Yoga", with no
 * Finnish case ending to add.
 */
export const shop: typeof english = {
  product_type: {
    task: 'Tehtävät',
  },
  add_favourite: 'Lisää suosikkeihin',
  remove_favourite: 'Poista suosikeista',
  no_favourites: 'Täältä löydät tuotteet, jotka olet merkinnyt suosikeiksi',
  choose_plan: 'Valitse paketti',
  training_of: 'Treenit: {{name}}',
  training_selection: 'Valitse treeni',
  type: 'Tyyppi',
  payment_unchecked: 'Maksuasi ei voitu vielä tarkistaa.',
  pay_again: 'Viimeisin maksusi voi vielä olla matkalla. Maksa uudelleen vain, jos olet varma, ettei se onnistunut.',
};
