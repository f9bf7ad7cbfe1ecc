/*
 * Appends a menu tab to the generic ones and sets statistics to null.
 */
import { type EditionConfig, genericTabs, tab } from '../__base/config';

export const olvika: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: [...genericTabs, tab('menu')],
  },
  statisticsConfig: null,
};
