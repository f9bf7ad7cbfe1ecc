/*
 * Reads workout templates from the API and saves them to it. A read goes through `templateShape`,
 * so that an `id` comes out as `template_id`, while both saves send the template as the form's
 * `object`.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { derived } from '../shape';
import { type WorkoutTemplate, workoutShape } from './records';

/** Some templates name themselves by `id`, by which everything else knows an entry of the diary. */
const templateShape = derived<WorkoutTemplate>(workoutShape, ({ id, template_id }) =>
  id ? { id: undefined, template_id: template_id || id } : {},
);

export const GetTemplateService = {
  workout: (id: number | string) =>
    request<WorkoutTemplate>('GET_WORKOUT_TEMPLATE', 'get', path`v5/template/workout/${id}`, { shape: templateShape }),
};

export const SaveNewTemplateService = {
  save: (template: WorkoutTemplate) =>
    command('SAVE_WORKOUT_TEMPLATE', 'post', path`v5/template/workout/`, { form: { object: template } }),
};

export const UpdateTemplateService = {
  // An empty list becomes undefined, so the default names no images to delete, while `[4, 7]` is
  // passed on as it is.
  update: (id: number, template: WorkoutTemplate, deleteImageIds: number[] = []) =>
    command('SAVE_WORKOUT_TEMPLATE', 'post', path`v5/template/workout/${id}`, {
      form: { object: template, delete_image_ids: deleteImageIds.length > 0 ? deleteImageIds : undefined },
    }),
};
