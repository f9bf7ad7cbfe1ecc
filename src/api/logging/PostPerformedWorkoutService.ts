/*
 * Describes the requests that store a workout, plan a template on a day and rate a workout. Saving
 * fills in the status "performed" only where the workout has none, and leaves out an empty list of
 * images to delete.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { command, request } from '../request';
import { saveReplyShape, type WorkoutSaveReply, type WorkoutTemplate } from '../workouts/records';

export const PostPerformedWorkoutService = {
  /** The whole record travels, whatever it holds. One with an `id` replaces that entry of the diary. */
  saveWorkout: <Workout extends Pick<WorkoutTemplate, 'status'>>(workout: Workout, deleteImageIds: number[] = []) =>
    request<WorkoutSaveReply>('SAVE_WORKOUT', 'post', path`v5/workout`, {
      form: {
        set_status: true,
        object: { ...workout, status: workout.status ?? 'performed' },
        delete_image_ids: deleteImageIds.length > 0 ? deleteImageIds : undefined,
      },
      shape: saveReplyShape,
    }),

  planTemplate: (templateId: number, date: Day) =>
    command('PLAN_TEMPLATE', 'post', path`v3/template/workout/${templateId}/plan`, { params: { date }, form: {} }),

  // The path takes the ids in the other order: `rateWorkout(7, 3, 5)` posts to
  // `v3/coachproduct/3/rating/workout/7` with a rating of 5.
  rateWorkout: (templateId: number, productId: number, rating: number) =>
    command('SAVE_WORKOUT_RATING', 'post', path`v3/coachproduct/${productId}/rating/workout/${templateId}`, {
      params: { rating },
    }),
};
