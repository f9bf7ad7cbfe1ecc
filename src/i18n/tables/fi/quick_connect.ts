/*
 * Finnish texts for showing a code to a personal trainer, who can then share workouts.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Työkalut',
  quick_connect_title: 'Pikayhdistäminen',
  description: 'Näytä tämä koodi personal trainerillesi, niin hän voi jakaa sinulle treenejä.',
};
