/*
 * Gives the marvo edition its five tabs in order, hides kcal, and lists six statistics with none
 * hidden.
 */
import { type EditionConfig, tab } from '../__base/config';

export const marvo: EditionConfig = {
  config: {
    tabs: [tab('marvohome'), tab('marvostore'), tab('marvomytraining'), tab('social'), tab('challenges')],
    showKcal: false,
  },
  statisticsConfig: {
    items: ['steps', 'workouts', 'minutes_trained', 'weight_lifted&distance', 'top_activities', 'form'],
    hidden: [],
  },
};
