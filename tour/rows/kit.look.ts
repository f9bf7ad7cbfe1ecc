/*
 * Lists two tour rows whose page modules are imported only when the row's `component` function is
 * called.
 */
import type { TourRow } from '../types';

export const look: TourRow[] = [
  {
    name: 'look',
    edition: 'pelno',
    component: async () => (await import('../pages/LookPage')).LookPage,
    shows: 'muted_primary',
  },
  {
    name: 'pictures',
    edition: 'marvo',
    component: async () => (await import('../pages/PicturesPage')).PicturesPage,
    shows: 'particle',
  },
];
