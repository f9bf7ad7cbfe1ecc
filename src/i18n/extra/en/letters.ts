/**
 * English notice that another phone changed the same text.
 */
export const letters = {
  changed_title: 'Changed on another phone',
  changed_text: 'The other version now stands below yours. Keep what you want of both, and save again.',
};
