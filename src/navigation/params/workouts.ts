import type { WorkoutTemplate } from '@/api/workouts/records';
import { type Id, type InModal, route } from '../route';

export interface WorkoutRouteParams {
  templateId?: Id;
  /** A planned workout brings its own record. */
  workoutTemplate?: WorkoutTemplate;
  fromStore?: boolean;
  headerImage?: string;
  workoutName?: string;
}

export const workoutsRoutes = {
  workout: route<WorkoutRouteParams>(),
  bookmarks: route(),
  accept_workout: route<InModal & { id: Id; title?: string }>(),
  exercise_lightbox: route<object>(),
};
