import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Deine Challenges',
  not_achieved: 'Nicht {{unit}}',
  my_position: 'Meinen Standort zeigen',
  no_position: 'Dein Standort lässt sich nicht bestimmen. Prüfe in den Einstellungen, ob die App ihn verwenden darf.',
};
