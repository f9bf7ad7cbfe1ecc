/*
 * German question about how the user feels today, with two answers.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Wie fühlst du dich heute?',
  bad: 'Schlecht',
  good: 'Gut',
};
