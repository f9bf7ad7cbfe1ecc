import type { workouts as english } from '../en/workouts';

export const workouts: typeof english = {
  update_failed: 'Kunne ikke opdatere',
  show_grid: 'Vis som gitter',
  show_list: 'Vis som liste',
  back_to_video: 'Tilbage til videoen',
};
