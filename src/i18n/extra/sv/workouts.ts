import type { workouts as english } from '../en/workouts';

export const workouts: typeof english = {
  update_failed: 'Det gick inte att uppdatera',
};
