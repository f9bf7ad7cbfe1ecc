/*
 * Danish labels for workout views, plus the warning shown about removing a purchase.
 */
import type { workouts as english } from '../en/workouts';

/**
 * {{name}} stands inside Danish quotation marks, which belong to the text.
 */
export const workouts: typeof english = {
  update_failed: 'Kunne ikke opdatere',
  show_grid: 'Vis som gitter',
  show_list: 'Vis som liste',
  back_to_video: 'Tilbage til videoen',
  removes_purchase: 'Så forsvinder ”{{name}}” og alt, hvad der fulgte med, også det, der er planlagt.',
  strength_training: 'Styrketræning',
};
