/*
 * Words list views, failed updates and the removal of a purchase for workouts in Swedish.
 */
import type { workouts as english } from '../en/workouts';

/**
 * removes_purchase warns that planned items disappear too, so the name filled in should be that of
 * the whole purchase.
 */
export const workouts: typeof english = {
  update_failed: 'Det gick inte att uppdatera',
  show_grid: 'Visa som rutnät',
  show_list: 'Visa som lista',
  back_to_video: 'Tillbaka till videon',
  removes_purchase: 'Då försvinner ”{{name}}” och allt som följde med, även det som är planerat.',
  strength_training: 'Styrketräning',
};
