/*
 * Croatian texts for showing a code to a personal trainer who shares workouts.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Alati',
  quick_connect_title: 'Brzo povezivanje',
  description: 'Pokaži ovaj kod svom osobnom treneru kako bi mogao dijeliti treninge s tobom.',
};
