/*
 * Norwegian introductions to the shop, social, challenge and mission areas; \n\n sets the opening
 * line apart, and >username< marks where the name belongs.
 */
import type { Section } from '@/i18n/types';

export const tutorial: Section<'tutorial'> = {
  shop_text: 'Hei, >username<!\n\nHer finner du programmer og økter. Se deg rundt og velg noe som passer deg.',
  social_text: 'Trening er morsommere sammen!\n\nSe hva vennene dine gjør, hei på dem og start egne grupper.',
  challenges_text: 'Klar for en utfordring?\n\nBli med på en her, eller lag din egen og inviter vennene dine.',
  mission_text: 'Velkommen til oppdragene dine!\n\nVelg et oppdrag og fullfør delmålene, ett om gangen.',
};
