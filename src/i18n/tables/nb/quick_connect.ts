/*
 * Norwegian texts for showing a code to a personal trainer, so workouts can be shared.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Verktøy',
  quick_connect_title: 'Hurtigtilkobling',
  description: 'Vis koden til den personlige treneren din, så kan økter deles med deg.',
};
