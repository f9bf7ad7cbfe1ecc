/*
 * Swedish labels for editing and ordering the parts of a logged workout.
 */
import type { logging as english } from '../en/logging';

/**
 * The colon in about and actions_for lets any name follow unchanged, as in "Åtgärder: Yoga".
 */
export const logging: typeof english = {
  more_values: 'Fler värden',
  fewer_values: 'Färre värden',
  move_up: 'Flytta upp',
  move_down: 'Flytta ned',
  block_title: 'Blockets namn',
  icon_number: 'Ikon {{number}}',
  step_of: 'Steg {{step}} av {{count}}',
  muscle_groups: 'Muskelgrupper',
  about: 'Om: {{name}}',
  actions_for: 'Åtgärder: {{name}}',
  no_matches: 'Inget matchar din sökning',
  discard_workout: 'Vill du slänga aktiviteten som inte är sparad?',
};
