/*
 * Holds the Finnish text shown while an update is running.
 */
import type { Section } from '@/i18n/types';

export const codepush: Section<'codepush'> = {
  updating: 'Päivitetään',
};
