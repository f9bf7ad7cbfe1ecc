/*
 * German labels for logging an activity: values, blocks, icons, steps and muscle groups.
 */
import type { logging as english } from '../en/logging';

/**
 * about and actions_for put {{name}} after a colon, so the name needs no German case ending.
 */
export const logging: typeof english = {
  more_values: 'Mehr Werte',
  fewer_values: 'Weniger Werte',
  move_up: 'Nach oben',
  move_down: 'Nach unten',
  block_title: 'Name des Blocks',
  icon_number: 'Symbol {{number}}',
  step_of: 'Schritt {{step}} von {{count}}',
  muscle_groups: 'Muskelgruppen',
  about: 'Infos: {{name}}',
  actions_for: 'Aktionen: {{name}}',
  no_matches: 'Keine Treffer für deine Suche',
  discard_workout: 'Nicht gespeicherte Aktivität verwerfen?',
};
