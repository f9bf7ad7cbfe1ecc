/*
 * Declares the full-screen video player, imported when its route fullscreenVideo is first shown.
 */
import { area } from './area';

export const media = area({
  screens: {
    FullscreenVideoScene: () =>
      import('@/features/media/screens/FullscreenVideoScene').then((m) => m.FullscreenVideoScene),
  },
  routes: {
    fullscreenVideo: 'FullscreenVideoScene',
  },
});
