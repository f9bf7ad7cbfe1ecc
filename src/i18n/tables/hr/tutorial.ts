/*
 * Croatian introductions to the shop, social, challenge and mission areas, each a short opening
 * line, a blank line, then advice. The name marker here is >username<, not {{...}}.
 */
import type { Section } from '@/i18n/types';

export const tutorial: Section<'tutorial'> = {
  shop_text: 'Bok, >username<!\n\nOvdje ćeš pronaći planove i treninge. Razgledaj i odaberi ono što ti odgovara.',
  social_text:
    'Trening je zabavniji u društvu!\n\nPogledaj što rade tvoji prijatelji, bodri ih i osnuj vlastite grupe.',
  challenges_text: 'Jesi li za izazov?\n\nPridruži se nekom ovdje ili izradi vlastiti i pozovi prijatelje.',
  mission_text: 'Ovo su tvoje misije!\n\nOdaberi misiju i ispuni njezine ciljeve, korak po korak.',
};
