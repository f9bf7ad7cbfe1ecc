/*
 * Norwegian question about how the user feels today, with two answers.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Hvordan føler du deg i dag?',
  bad: 'Dårlig',
  good: 'Bra',
};
