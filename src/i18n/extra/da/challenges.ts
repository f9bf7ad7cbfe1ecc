import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Dine udfordringer',
  not_achieved: 'Ikke {{unit}}',
  my_position: 'Vis min position',
  no_position: 'Din position kan ikke findes. Tjek i indstillingerne, at appen må bruge den.',
};
