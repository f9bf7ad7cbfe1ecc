import type { workouts as english } from '../en/workouts';

export const workouts: typeof english = {
  update_failed: 'Päivitys epäonnistui',
};
