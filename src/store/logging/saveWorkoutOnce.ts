import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import type { WorkoutSaveReply, WorkoutTemplate } from '@/api/workouts/records';
import { today } from '@/lib/days';
import type { Form } from '../once/forms';
import { newEntry } from '../once/newEntry';
import type { Sendable } from '../sending';

/** What the diary shows of a workout as it was sent. A name that was left empty, the service may have filled in. */
export const fieldsOf = ({
  date = today(),
  duration,
  activity,
  title,
  comment,
  status = 'performed',
}: WorkoutTemplate) => ({ date, status, duration, comment, ...(activity && { activity }), ...(title && { title }) });

/** Saves a workout, and a new one only once. `draft` or `part` name the try, as for any new entry. */
export function saveWorkoutOnce(
  workout: WorkoutTemplate,
  named?: { draft?: string; part?: string; form?: Form },
  deleteImageIds?: number[],
): Sendable<{ result: WorkoutSaveReply }> {
  if (workout.id) return PostPerformedWorkoutService.saveWorkout(workout, deleteImageIds);
  return newEntry({
    type: 'workout',
    fields: fieldsOf(workout),
    ...named,
    save: (id) => PostPerformedWorkoutService.saveWorkout(id ? { ...workout, id } : workout, deleteImageIds),
  });
}
