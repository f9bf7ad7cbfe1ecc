/*
 * Finnish question about how the user feels today, with its good and bad answers.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Millainen olo sinulla on tänään?',
  bad: 'Huono',
  good: 'Hyvä',
};
