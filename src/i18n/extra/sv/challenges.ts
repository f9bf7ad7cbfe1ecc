import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Dina utmaningar',
  not_achieved: 'Inte {{unit}}',
  my_position: 'Visa min position',
  no_position: 'Din position går inte att hitta. Kontrollera i inställningarna att appen får använda den.',
};
