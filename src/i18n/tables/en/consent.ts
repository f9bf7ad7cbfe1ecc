/**
 * Holds two English consent fragments, each ending in a space so that more text can follow.
 */
export const consent = {
  info: 'Your workouts are displayed for ',
  optionText: 'You can change this in ',
};
