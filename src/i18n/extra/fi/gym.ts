/*
 * Finnish messages for opening the gym door by position, and for a membership without a home gym.
 */
import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_inexact: 'Oven avaamiseen tarvitaan tarkka sijaintisi. Salli se asetuksissa.',
  position_unknown: 'Sijaintiasi ei löytynyt. Siirry avoimelle paikalle ja yritä uudelleen.',
  no_home_gym: 'Jäsenyydelläsi ei ole vielä kotisalia.',
};
