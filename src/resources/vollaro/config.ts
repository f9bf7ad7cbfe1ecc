/*
 * Runs vollaro on the generic tabs, keeps the base's notation types and appends `padelrank` to
 * them after a comma.
 */
import { baseConfig, type EditionConfig, genericTabs } from '../__base/config';

export const vollaro: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: genericTabs,
    enabledNotationTypes: `${baseConfig.enabledNotationTypes},padelrank`,
  },
  statisticsConfig: {
    items: ['minutes_trained', 'workouts', 'weight_lifted&distance', 'top_activities', 'steps'],
    hidden: [],
  },
};
