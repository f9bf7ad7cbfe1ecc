/*
 * German messages for opening the gym door by position, and for a membership without a home gym.
 */
import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_inexact: 'Die Tür öffnet sich nur mit deinem genauen Standort. Erlaube ihn in den Einstellungen.',
  position_unknown: 'Dein Standort wurde nicht gefunden. Geh ins Freie und versuche es erneut.',
  no_home_gym: 'Deine Mitgliedschaft hat noch kein Heimstudio.',
};
