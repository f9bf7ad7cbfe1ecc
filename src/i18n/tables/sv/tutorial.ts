/*
 * Holds the Swedish introductions to the shop, social, challenges and mission pages.
 */
import type { Section } from '@/i18n/types';

/**
 * >username< in shop_text is a marker in another style than the {{...}} slots, and has to stay
 * exactly as written.
 */
export const tutorial: Section<'tutorial'> = {
  shop_text: 'Hej >username<!\n\nHär hittar du program och pass. Se dig omkring och välj något som passar dig.',
  social_text: 'Träning är roligare tillsammans!\n\nSe vad dina vänner gör, peppa dem och starta egna grupper.',
  challenges_text: 'Redo för en utmaning?\n\nGå med i en här, eller skapa en egen och bjud in dina vänner.',
  mission_text: 'Välkommen till dina uppdrag!\n\nVälj ett uppdrag och klara delmålen, ett steg i taget.',
};
