/*
 * Holds the Swedish texts for showing a personal trainer one's code.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Verktyg',
  quick_connect_title: 'Snabbanslutning',
  description: 'Visa koden för din personliga tränare så kan pass delas med dig.',
};
