import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Tvoji izazovi',
  not_achieved: 'Nije {{unit}}',
  my_position: 'Prikaži moju lokaciju',
  no_position: 'Tvoja se lokacija ne može pronaći. Provjeri u postavkama smije li je aplikacija koristiti.',
};
