/*
 * Finnish introductions to the shop, community, challenges and missions. The shop greeting marks
 * the user's name as >username<, not with double braces, so that exact marker must be kept.
 */
import type { Section } from '@/i18n/types';

export const tutorial: Section<'tutorial'> = {
  shop_text: 'Hei >username<!\n\nTäältä löydät ohjelmat ja treenit. Katsele rauhassa ja valitse itsellesi sopiva.',
  social_text:
    'Yhdessä treenaaminen on hauskempaa!\n\nKatso, mitä kaverisi puuhaavat, tsemppaa heitä ja perusta omia ryhmiä.',
  challenges_text: 'Valmiina haasteeseen?\n\nLiity haasteeseen täällä tai luo oma ja kutsu kaverisi mukaan.',
  mission_text: 'Tervetuloa tehtäviesi pariin!\n\nValitse tehtävä ja suorita sen tavoitteet askel kerrallaan.',
};
