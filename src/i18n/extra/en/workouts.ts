export const workouts = {
  update_failed: 'Failed to update',
};
