/*
 * Sets up the morvanta edition on the generic tabs. Its notation types extend the base's
 * comma-separated string, so a type added there reaches this edition too.
 */
import { baseConfig, type EditionConfig, genericTabs } from '../__base/config';

export const morvanta: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: genericTabs,
    enabledNotationTypes: `${baseConfig.enabledNotationTypes},torvaneapp_notation`,
    openPdfInApp: false,
  },
  statisticsConfig: {
    items: [
      'top_learning_activities',
      'steps',
      'minutes_trained',
      'weight_lifted&distance',
      'workouts',
      'form',
      'measurements',
      'top_activities',
      'weight',
      'tests',
    ],
    hidden: [],
  },
};
