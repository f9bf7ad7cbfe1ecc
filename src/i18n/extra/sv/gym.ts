/*
 * Swedish texts for opening the gym door by location.
 */
import type { gym as english } from '../en/gym';

/**
 * An inexact position is cured in the settings, an unknown one by going outdoors.
 */
export const gym: typeof english = {
  position_inexact: 'Appen behöver din exakta plats för att öppna dörren. Tillåt det i inställningarna.',
  position_unknown: 'Din position gick inte att hitta. Ställ dig ute i det fria och försök igen.',
  no_home_gym: 'Ditt medlemskap har inget hemmagym än.',
};
