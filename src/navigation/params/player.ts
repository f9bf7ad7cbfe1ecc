/*
 * Types two workout screens; `onSave` may return anything, a promise included, so callers can pass
 * async functions.
 */
import type { VideoRecord } from '@/api/workouts/records';
import { type Id, route } from '../route';

export const playerRoutes = {
  performWorkoutList: route<{ templateId: Id; fallbackImage?: string; isVideoModeAvailable?: boolean }>(),
  videoWorkout: route<{ video: VideoRecord; onSave: () => unknown }>(),
};
