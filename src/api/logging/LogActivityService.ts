/*
 * Describes the requests for the catalogues that logging draws on, and for saving activities,
 * templates, pictures and image notations. The catalogue reads give a shape for their reply, built
 * from the record shapes next door. Pictures pass through `pictureFields` on every path that sends
 * them. A description goes out only once it is handed to `callApi`.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { bareRequest, command, request } from '../request';
import { listOf, mapOf, maybe } from '../shape';
import type { WorkoutTemplate } from '../workouts/records';
import {
  type ActivityIcon,
  type ActivityKind,
  type ActivityType,
  activityIconShape,
  activityTypeShape,
  type BurnLevel,
  burnLevelShape,
  type StrengthExercise,
  strengthExerciseShape,
} from './catalogueRecords';

interface StrengthCatalogue {
  /** One list for each muscle group. */
  strength_exercises: Record<string, StrengthExercise[]>;
  recent_strength_exercises: StrengthExercise[];
}

/**
 * Serves both the lists by muscle group and the recent ones, so an exercise has to meet the same
 * demands in either.
 */
const strengthExercises = listOf(strengthExerciseShape);

/** A picture travels as the whole text that the picker gives: "data:image/jpeg;base64,…". */
export const pictureFields = (picture: string) => ({ image_type: 'jpg', base64_string: picture });

export const LogActivityService = {
  getActivities: () =>
    bareRequest<{ activities: ActivityType[] }>('GET_ACTIVITY_TYPES', 'get', path`v3/activity`, {
      shape: { activities: listOf(activityTypeShape) },
    }),

  // The lists by group must be there, while missing recent exercises become an empty list.
  getStrengthExercises: () =>
    bareRequest<StrengthCatalogue>('GET_STRENGTH_EXERCISES', 'get', path`v3/strengthexercise`, {
      shape: { strength_exercises: mapOf(strengthExercises), recent_strength_exercises: maybe(strengthExercises, []) },
    }),

  getBurnLevels: () =>
    request<BurnLevel[]>('GET_BURN_LEVELS', 'get', path`v3/burnlevel`, { shape: listOf(burnLevelShape) }),

  getIcons: () => request<ActivityIcon[]>('GET_ICONS', 'get', path`v3/icon`, { shape: listOf(activityIconShape) }),

  // The shorthand puts the parameter names on the wire, so renaming `burn_level` or `icon_id`
  // would change the request.
  saveActivity: (name: string, type: ActivityKind, burn_level: number, icon_id: number) =>
    request<{ id: number }>('SAVE_ACTIVITY_TYPE', 'post', path`v3/activity`, {
      params: { name, type, burn_level, icon_id },
      shape: { id: 'id' },
    }),

  saveTemplate: (workout: WorkoutTemplate) =>
    request<{ id: number }>('SAVE_WORKOUT_TEMPLATE', 'post', path`v5/template/workout`, { form: { object: workout } }),

  // Needs the id of a workout that is already stored. The `upload` limit allows 120 seconds in
  // place of the usual 30.
  uploadPicture: (picture: string, workoutId: number) =>
    command('UPLOAD_WORKOUT_PICTURE', 'post', path`v3/workout/${workoutId}/upload`, {
      form: pictureFields(picture),
      limit: 'upload',
    }),

  // Fields that are undefined are left out of the form. An empty title or description is thus not
  // sent, and `access` travels only for a private notation.
  saveImageNotation: (pictures: readonly string[], title: string, description: string, date: Day, isPrivate = false) =>
    command('SAVE_IMAGE_NOTATION', 'post', path`v3/image`, {
      form: {
        images: pictures.map(pictureFields),
        date,
        description: description || undefined,
        title: title || undefined,
        access: isPrivate ? 'private' : undefined,
      },
      limit: 'upload',
    }),

  // Goes to the address of the stored notation. Unlike in `saveImageNotation`, title and
  // description are passed on as they stand, even when empty.
  updateImageNotation: (
    pictures: readonly string[],
    delete_image_ids: readonly number[],
    title: string,
    description: string,
    id: number,
    date: Day,
  ) =>
    command('SAVE_IMAGE_NOTATION', 'post', path`v3/image/${id}`, {
      form: { images: pictures.map(pictureFields), date, description, title, delete_image_ids },
      limit: 'upload',
    }),
};
