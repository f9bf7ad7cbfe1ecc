/*
 * Norwegian texts for the workout views and for removing a purchase.
 */
import type { workouts as english } from '../en/workouts';

/**
 * removes_purchase must keep saying that planned items disappear as well.
 */
export const workouts: typeof english = {
  update_failed: 'Kunne ikke oppdatere',
  show_grid: 'Vis som rutenett',
  show_list: 'Vis som liste',
  back_to_video: 'Tilbake til videoen',
  removes_purchase: 'Da forsvinner «{{name}}» og alt som fulgte med, også det som er planlagt.',
  strength_training: 'Styrketrening',
};
