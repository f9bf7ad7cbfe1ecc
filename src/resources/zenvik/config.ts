/*
 * Copies the generic tabs and adds `wl_me`, leaving `genericTabs` itself unchanged.
 */
import { type EditionConfig, genericTabs, tab } from '../__base/config';

export const zenvik: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: [...genericTabs, tab('wl_me')],
  },
};
