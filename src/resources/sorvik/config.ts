/*
 * Puts a gym tab first; `readyBrpAccess` renews booking credentials through `gymId`.
 */
import { type EditionConfig, genericTabs, tab } from '../__base/config';

export const sorvik: EditionConfig = {
  config: {
    customStack: 'genericWL',
    tabs: [tab('vdl_gym'), ...genericTabs],
    enableGymBookings: true,
    gymId: 37,
  },
};
