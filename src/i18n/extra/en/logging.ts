/**
 * English labels for logging workouts. Placeholders are filled by name, so step 2 with a count of
 * 5 reads "Step 2 of 5".
 */
export const logging = {
  more_values: 'More values',
  fewer_values: 'Fewer values',
  move_up: 'Move up',
  move_down: 'Move down',
  block_title: 'Name of the block',
  icon_number: 'Icon {{number}}',
  step_of: 'Step {{step}} of {{count}}',
  muscle_groups: 'Muscle groups',
  about: 'About: {{name}}',
  actions_for: 'Actions: {{name}}',
  no_matches: 'Nothing matches your search',
  discard_workout: 'Discard your unsaved workout?',
};
