/*
 * Norwegian favourites title, and a progress text for an ongoing deletion.
 */
import type { Section } from '@/i18n/types';

export const favorites: Section<'favorites'> = {
  title: 'Mine favoritter',
  delete: 'Sletter...',
};
