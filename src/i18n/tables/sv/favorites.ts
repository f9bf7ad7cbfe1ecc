/*
 * Holds the Swedish title and the removal progress text for favorites.
 */
import type { Section } from '@/i18n/types';

export const favorites: Section<'favorites'> = {
  title: 'Mina favoriter',
  delete: 'Tar bort...',
};
