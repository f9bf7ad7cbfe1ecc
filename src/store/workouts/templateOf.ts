import type {
  CardiogymActivity,
  ExerciseData,
  ExerciseEntry,
  RestEntry,
  WorkoutOrderItem,
} from '@/api/workouts/records';
import type { CurrentWorkout } from '../logging/state';

const pick = <Whole extends object, Key extends keyof Whole>(whole: Whole, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in whole).map((key) => [key, whole[key]])) as Pick<Whole, Key>;

/** A set without what was done of it, which no longer holds once the set is changed or is to be done again. */
export const plannedSet = ({ reps_completed, weight_completed, ...set }: ExerciseData): ExerciseData => set;

const ofMachine = ['activity', 'activity_id', 'duration', 'duration_unit', 'distance', 'distance_unit'] as const;

/**
 * What a workout of the diary leaves to a template. That may be sent to friends, so it says nothing of the day: only what
 * is planned ahead has notes that are meant for whoever does it.
 */
export function templateOf(workout: CurrentWorkout): CurrentWorkout {
  const notes = workout.status === 'planned' ? (['comment'] as const) : [];

  const step = (item: ExerciseEntry | RestEntry): ExerciseEntry | RestEntry => {
    if (item.type !== 'exercise') return pick(item, ['type', 'data']);
    const { comment, ...data } = plannedSet(item.data);
    return { ...pick(item, ['type', 'video']), data: { ...data, ...pick(item.data, notes) } };
  };
  const entry = (item: WorkoutOrderItem): WorkoutOrderItem => {
    if (item.type !== 'lap') return step(item);
    const { done_iterations_completed, ...data } = item.data;
    return { type: 'lap', data: { ...data, lap_order: (data.lap_order ?? []).map(step) } };
  };

  return {
    ...pick(workout, ['type', 'activity', 'activity_id', 'icon_id', 'title', 'template_name', 'coach_instruction']),
    ...pick(workout, ['duration', 'duration_unit', 'distance', 'intensity', 'strength_exercises']),
    ...pick(workout, ['header_url', 'video', 'intro_video', 'workout_videos', 'media']),
    status: 'template',
    cardiogym_activities: workout.cardiogym_activities?.map(
      (row): CardiogymActivity => pick(row, [...ofMachine, 'level', 'intensity', ...notes]),
    ),
    workout_order: workout.workout_order?.map(entry),
  };
}
