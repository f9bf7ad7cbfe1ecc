import type { challenges as english } from '../en/challenges';

export const challenges: typeof english = {
  yours: 'Omat haasteet',
  not_achieved: 'Ei {{unit}}',
  my_position: 'Näytä sijaintini',
  no_position: 'Sijaintiasi ei löydy. Tarkista asetuksista, että sovellus saa käyttää sitä.',
};
