import type { Section } from '@/i18n/types';

export const tutorial: Section<'tutorial'> = {
  challenges_text: 'Klar til en udfordring?\n\nVær med i en her, eller lav din egen, og inviter dine venner.',
};
