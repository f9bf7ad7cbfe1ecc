/*
 * Croatian texts for the workout views and for removing a purchase.
 */
import type { workouts as english } from '../en/workouts';

/**
 * removes_purchase must keep saying that planned items disappear as well.
 */
export const workouts: typeof english = {
  update_failed: 'Ažuriranje nije uspjelo',
  show_grid: 'Prikaži kao rešetku',
  show_list: 'Prikaži kao popis',
  back_to_video: 'Natrag na videozapis',
  removes_purchase: 'Time uklanjaš „{{name}}” i sve što uz to ide, pa i ono što je još planirano.',
  strength_training: 'Trening snage',
};
