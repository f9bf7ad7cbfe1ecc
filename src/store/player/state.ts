import type { WorkoutTemplate } from '@/api/workouts/records';
import type { ActiveWorkout } from './items';

/** As `templateKeyOf` gives it, or as text when it came through a link. */
export type TemplateKey = number | string;

export const templateKeyOf = ({ template_id, id }: WorkoutTemplate): number | undefined => template_id || id;

/** Tells a day of the diary or of a schedule from the template whose key it shares. */
export const isPlan = ({ id, planned_workout_info }: WorkoutTemplate): boolean =>
  Boolean(id || planned_workout_info?.scheduled_day_id);

export const initialWorkoutsState = {
  /** A planned workout is held under its template's key too; only it has an `id`. */
  workoutTemplates: {} as Partial<Record<TemplateKey, WorkoutTemplate>>,
  /** The keys of what is held, the last opened first. */
  openedWorkouts: [] as string[],
  activeWorkouts: {} as Partial<Record<TemplateKey, ActiveWorkout>>,
};
