import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Dine utfordringer',
  not_achieved: 'Ikke {{unit}}',
  my_position: 'Vis posisjonen min',
  no_position: 'Fant ikke posisjonen din. Sjekk i innstillingene at appen får bruke den.',
};
