import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_unknown: 'Dein Standort wurde nicht gefunden. Geh ins Freie und versuche es erneut.',
  no_home_gym: 'Deine Mitgliedschaft hat noch kein Heimstudio.',
};
