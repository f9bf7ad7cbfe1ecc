/*
 * Sets torvane's five tabs and adds one notation type to the base's comma-separated string. The
 * three hidden statistics are names that do not occur among the items.
 */
import { baseConfig, type EditionConfig, tab } from '../__base/config';

export const torvane: EditionConfig = {
  config: {
    tabs: [tab('training'), tab('shop'), tab('social'), tab('notifications'), tab('challenges')],
    enabledNotationTypes: `${baseConfig.enabledNotationTypes},torvaneapp_notation`,
    openPdfInApp: false,
    showStaticTutorial: false,
  },
  statisticsConfig: {
    items: ['minutes_trained', 'workouts', 'top_activities', 'steps', 'form', 'tests', 'distance'],
    hidden: ['weight', 'measurements', 'weight_lifted&distance'],
  },
};
