/*
 * Croatian question about how the user feels today, with two answers.
 */
import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {
  how_are_you_feeling: 'Kako se danas osjećaš?',
  bad: 'Loše',
  good: 'Dobro',
};
