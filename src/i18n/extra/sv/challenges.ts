import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  not_achieved: 'Inte {{unit}}',
};
