/*
 * Types the video screen, which needs the whole record, not an id.
 */
import type { VideoRecord } from '@/api/workouts/records';
import { route } from '../route';

export const mediaRoutes = {
  fullscreenVideo: route<{ video: VideoRecord }>(),
};
