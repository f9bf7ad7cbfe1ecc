/*
 * German texts for challenges: start, progress, members, position and who sees the workouts.
 */
import type { challenges as english } from '../en/challenges';

/**
 * Days after "in" and "von" take the dative, so 3 gives "Startet in 3 Tagen". The b tags are part
 * of the text and must stay paired.
 */
export const challenges: typeof english = {
  yours: 'Deine Challenges',
  not_achieved: 'Nicht {{unit}}',
  my_position: 'Meinen Standort zeigen',
  no_position: 'Dein Standort lässt sich nicht bestimmen. Prüfe in den Einstellungen, ob die App ihn verwenden darf.',
  starts_tomorrow: 'Startet morgen',
  starts_in_x_days: { one: 'Startet in {{count}} Tag', other: 'Startet in {{count}} Tagen' },
  day_of_x_days: { one: '{{day}} von {{count}} Tag', other: '{{day}} von {{count}} Tagen' },
  x_members: { one: '{{count}} Mitglied', other: '{{count}} Mitglieder' },
  seen_by_none: '<b>Niemand</b> sieht deine Workouts',
  seen_by_friends: '<b>Deine Freunde</b> sehen deine Workouts',
  seen_by_all: '<b>Alle</b> sehen deine Workouts',
};
