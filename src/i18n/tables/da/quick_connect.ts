/*
 * Danish wording for showing a code that links the user with a personal trainer.
 */
import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {
  settings_title: 'Værktøjer',
  quick_connect_title: 'Hurtig tilknytning',
  description: 'Vis koden til din personlige træner, så kan I dele træninger.',
};
