/*
 * Appends a profile tab to the generic ones, which stay first.
 */
import { type EditionConfig, genericTabs, tab } from '../__base/config';

export const yolmi: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: [...genericTabs, tab('profile')],
  },
};
