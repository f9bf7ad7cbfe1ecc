/*
 * Lists tour rows for attachments and video: two load their page from a shared module when
 * `component` is called, and the third opens a route with a fixed video.
 */
import type { TourRow } from '../types';

export const media: TourRow[] = [
  {
    name: 'media-attachments',
    edition: 'pelno',
    component: () => import('../pages/MediaPages').then((m) => m.AttachmentsPage),
    shows: 'Cool-down breathing',
  },
  {
    name: 'media-players',
    edition: 'pelno',
    component: () => import('../pages/MediaPages').then((m) => m.VideoPlayersPage),
    shows: 'Broadcast has not yet started',
  },
  {
    name: 'fullscreen-video',
    edition: 'pelno',
    route: 'fullscreenVideo',
    params: { video: { type: 'vimeo', id: 'class' } },
    shows: 'Close',
    byLabel: true,
  },
];
