import { type Id, type InModal, route } from '../route';

export interface WorkoutRouteParams {
  templateId?: Id;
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
