/**
 * Holds the English texts for the code shown to a personal trainer to receive shared workouts.
 */
export const quick_connect = {
  settings_title: 'Tools',
  quick_connect_title: 'Quick connect',
  description: 'Show this code to your personal trainer to have workouts shared with you.',
};
