/*
 * Finnish texts for challenges: start, progress, members, position and who sees the workouts.
 */
import type { challenges as english } from '../en/challenges';

/**
 * Both day entries repeat one wording because the noun does not change there, yet the type still
 * requires one and other. Day 3 of 10 reads "Päivä 3/10".
 */
export const challenges: typeof english = {
  yours: 'Omat haasteet',
  not_achieved: 'Ei {{unit}}',
  my_position: 'Näytä sijaintini',
  no_position: 'Sijaintiasi ei löydy. Tarkista asetuksista, että sovellus saa käyttää sitä.',
  starts_tomorrow: 'Alkaa huomenna',
  starts_in_x_days: { one: 'Alkaa {{count}} päivän päästä', other: 'Alkaa {{count}} päivän päästä' },
  day_of_x_days: { one: 'Päivä {{day}}/{{count}}', other: 'Päivä {{day}}/{{count}}' },
  x_members: { one: '{{count}} jäsen', other: '{{count}} jäsentä' },
  seen_by_none: '<b>Kukaan</b> ei näe treenejäsi',
  seen_by_friends: '<b>Kaverisi</b> näkevät treenisi',
  seen_by_all: '<b>Kaikki</b> näkevät treenisi',
};
