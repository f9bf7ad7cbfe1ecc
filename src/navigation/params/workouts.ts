import type { WorkoutExercise, WorkoutTemplate } from '@/api/workouts/records';
import { type Id, type InModal, route } from '../route';
import type { OnEdited } from './logging';

export interface WorkoutRouteParams {
  templateId?: Id;
  /** A planned workout brings its own record. */
  workoutTemplate?: WorkoutTemplate;
  fromStore?: boolean;
  headerImage?: string;
  workoutName?: string;
  showCopy?: boolean;
  /** Goes to the editor when a planned workout is edited. */
  onEditedCallback?: OnEdited;
}

export const workoutsRoutes = {
  workout: route<WorkoutRouteParams>(),
  bookmarks: route(),
  accept_workout: route<InModal & { id: Id; title?: string }>(),
  exercise_lightbox: route<{
    exercise: Partial<WorkoutExercise> & { explanation?: string };
    /** Shown when the exercise has no video. */
    fallbackImage?: string;
    /** False shows the explanation in place of the instruction. */
    showInstruction?: boolean;
  }>(),
};
