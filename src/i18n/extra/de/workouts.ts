/*
 * German labels for workout views, plus the warning about removing a purchase.
 */
import type { workouts as english } from '../en/workouts';

/**
 * The warning includes planned items, so the user knows they go too.
 */
export const workouts: typeof english = {
  update_failed: 'Aktualisierung fehlgeschlagen',
  show_grid: 'Als Raster anzeigen',
  show_list: 'Als Liste anzeigen',
  back_to_video: 'Zurück zum Video',
  removes_purchase: 'Damit verschwindet „{{name}}“ mit allem, was dazugehört, auch dem, was noch geplant ist.',
  strength_training: 'Krafttraining',
};
