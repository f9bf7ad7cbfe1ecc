/*
 * Norwegian labels for editing and ordering the parts of a logged workout.
 */
import type { logging as english } from '../en/logging';

/**
 * step_of takes a count without plural forms, because "Trinn 2 av 5" reads the same for any total.
 */
export const logging: typeof english = {
  more_values: 'Flere verdier',
  fewer_values: 'Færre verdier',
  move_up: 'Flytt opp',
  move_down: 'Flytt ned',
  block_title: 'Navn på blokken',
  icon_number: 'Ikon {{number}}',
  step_of: 'Trinn {{step}} av {{count}}',
  muscle_groups: 'Muskelgrupper',
  about: 'Om: {{name}}',
  actions_for: 'Handlinger: {{name}}',
  no_matches: 'Ingenting passer til søket ditt',
  discard_workout: 'Vil du forkaste aktiviteten som ikke er lagret?',
};
