/*
 * Croatian labels for editing and ordering the parts of a logged workout.
 */
import type { logging as english } from '../en/logging';

/**
 * step_of needs no plural forms although it takes a count: "Korak 2 od 5" holds for any total.
 */
export const logging: typeof english = {
  more_values: 'Više vrijednosti',
  fewer_values: 'Manje vrijednosti',
  move_up: 'Pomakni gore',
  move_down: 'Pomakni dolje',
  block_title: 'Naziv bloka',
  icon_number: 'Ikona {{number}}',
  step_of: 'Korak {{step}} od {{count}}',
  muscle_groups: 'Mišićne skupine',
  about: 'Informacije: {{name}}',
  actions_for: 'Radnje: {{name}}',
  no_matches: 'Nema rezultata pretraživanja',
  discard_workout: 'Odbaciti nespremljenu aktivnost?',
};
