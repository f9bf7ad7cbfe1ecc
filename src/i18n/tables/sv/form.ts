/*
 * Holds the Swedish question about how one feels, with its two answers.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Hur mår du idag?',
  bad: 'Dåligt',
  good: 'Bra',
};
