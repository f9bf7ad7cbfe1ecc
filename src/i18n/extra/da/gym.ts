/*
 * Danish messages about the position needed to open a door, and about a missing home gym.
 */
import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_inexact: 'Døren åbner kun med din præcise position. Tillad den i indstillingerne.',
  position_unknown: 'Din position kunne ikke findes. Gå ud i det fri, og prøv igen.',
  no_home_gym: 'Dit medlemskab har ikke noget hjemmecenter endnu.',
};
