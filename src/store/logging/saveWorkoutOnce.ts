import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import type { WorkoutSaveReply, WorkoutTemplate } from '@/api/workouts/records';
import { today } from '@/lib/days';
import { newEntry } from '../once/newEntry';
import type { Sendable } from '../sending';

/** What the diary shows of a workout as it was sent. What was left empty, the service may have filled in. */
export function fieldsOf({
  date = today(),
  duration,
  activity_id,
  title,
  comment,
  status = 'performed',
}: WorkoutTemplate) {
  const filled = Object.entries({ duration, activity_id, title, comment }).filter(([, value]) => value);
  return { date, status, ...Object.fromEntries(filled) };
}

/** Saves a workout, and a new one only once. `key` names the try, as for any new entry. */
export function saveWorkoutOnce(
  workout: WorkoutTemplate,
  deleteImageIds?: number[],
  key?: string,
): Sendable<{ result: WorkoutSaveReply }> {
  if (workout.id) return PostPerformedWorkoutService.saveWorkout(workout, deleteImageIds);
  return newEntry({
    type: 'workout',
    fields: fieldsOf(workout),
    key,
    save: (id) => PostPerformedWorkoutService.saveWorkout(id ? { ...workout, id } : workout, deleteImageIds),
  });
}
