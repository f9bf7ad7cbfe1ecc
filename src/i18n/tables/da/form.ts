/*
 * Danish question about how the member feels, with its two extremes.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Hvordan har du det i dag?',
  bad: 'Dårligt',
  good: 'Godt',
};
