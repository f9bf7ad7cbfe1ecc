/*
 * Holds the German texts for the code that a member shows to a personal trainer to receive
 * workouts.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Tools',
  quick_connect_title: 'Schnell verbinden',
  description: 'Zeig diesen Code deinem Personal Trainer, damit er Workouts mit dir teilen kann.',
};
