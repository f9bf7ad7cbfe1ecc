/*
 * Finnish title for the favourites list and its deletion-in-progress text.
 */
import type { Section } from '@/i18n/types';

export const favorites: Section<'favorites'> = {
  title: 'Omat suosikit',
  delete: 'Poistetaan...',
};
