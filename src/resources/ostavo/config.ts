/*
 * Gives ostavo four tabs of its own, written out here, and seven statistics with none hidden.
 */
import { type EditionConfig, tab } from '../__base/config';

export const ostavo: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: [tab('wl_home'), tab('wl_training'), tab('wl_store'), tab('social')],
  },
  statisticsConfig: {
    items: ['steps', 'minutes_trained', 'workouts', 'form', 'distance', 'top_activities', 'weight'],
    hidden: [],
  },
};
