/**
 * English labels for workout views, and the warning about what goes with a removed purchase.
 */
export const workouts = {
  update_failed: 'Failed to update',
  show_grid: 'Show as grid',
  show_list: 'Show as list',
  back_to_video: 'Back to the video',
  removes_purchase: 'This removes "{{name}}" and everything that came with it, including what is still planned.',
  strength_training: 'Strength training',
};
