/*
 * Holds the Finnish word for a mission.
 */
import type { Section } from '@/i18n/types';

export const mission: Section<'mission'> = {
  mission: 'Tehtävä',
};
