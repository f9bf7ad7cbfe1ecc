/*
 * Gives kovanta the shared generic tabs and a shorter choice of statistics, with none hidden.
 */
import { type EditionConfig, genericTabs } from '../__base/config';

export const kovanta: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: genericTabs,
  },
  statisticsConfig: {
    items: ['minutes_trained', 'workouts', 'weight_lifted&distance', 'top_activities', 'steps', 'form'],
    hidden: [],
  },
};
