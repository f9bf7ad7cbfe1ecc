/*
 * Danish texts for logging a workout. In `about` and `actions_for` the name follows a colon, so it
 * fits without being inflected.
 */
import type { logging as english } from '../en/logging';

export const logging: typeof english = {
  more_values: 'Flere værdier',
  fewer_values: 'Færre værdier',
  move_up: 'Flyt op',
  move_down: 'Flyt ned',
  block_title: 'Blokkens navn',
  icon_number: 'Ikon {{number}}',
  step_of: 'Trin {{step}} af {{count}}',
  muscle_groups: 'Muskelgrupper',
  about: 'Om: {{name}}',
  actions_for: 'Handlinger: {{name}}',
  no_matches: 'Intet matcher din søgning',
  discard_workout: 'Vil du kassere din træning, som ikke er gemt?',
};
