/*
 * Sets five tabs for brekko, with sign-in consent and booking gym filters off.
 */
import { type EditionConfig, tab } from '../__base/config';

export const brekko: EditionConfig = {
  config: {
    tabs: [tab('social'), tab('training'), tab('brpbooking'), tab('shop'), tab('challenges')],
    signinConsent: false,
    brpBookingsConfig: { enableGymFilters: false },
  },
};
