/*
 * Finnish texts for the workout views and for removing a purchase.
 */
import type { workouts as english } from '../en/workouts';

/**
 * removes_purchase must keep its warning that planned activities go too.
 */
export const workouts: typeof english = {
  update_failed: 'Päivitys epäonnistui',
  show_grid: 'Näytä ruudukkona',
  show_list: 'Näytä luettelona',
  back_to_video: 'Takaisin videoon',
  removes_purchase: '”{{name}}” ja kaikki siihen kuuluva poistetaan, myös suunnitellut aktiviteetit.',
  strength_training: 'Voimaharjoittelu',
};
