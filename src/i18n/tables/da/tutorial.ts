/*
 * Danish introductions to the shop, social, challenge and mission areas, each with an opening
 * line, a blank line and an explanation.
 */
import type { Section } from '@/i18n/types';

/**
 * The >username< marker differs in form from {{name}} markers and must stay exactly as written.
 */
export const tutorial: Section<'tutorial'> = {
  shop_text: 'Hej >username<!\n\nHer finder du programmer og træninger. Se dig omkring, og vælg noget, der passer dig.',
  social_text: 'Træning er sjovere sammen!\n\nSe, hvad dine venner laver, hep på dem, og start dine egne grupper.',
  challenges_text: 'Klar til en udfordring?\n\nVær med i en her, eller lav din egen, og inviter dine venner.',
  mission_text: 'Velkommen til dine udfordringer!\n\nVælg en, og klar dens delmål ét skridt ad gangen.',
};
