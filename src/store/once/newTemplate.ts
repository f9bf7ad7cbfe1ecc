import type { Outcome, RequestDescriptor } from '@/api/request';
import { GetHubTemplatesService } from '@/api/workouts/hubServices';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { Thunk } from '../types';
import { sendOnce } from './sendOnce';

/** Adds a workout to the member's templates, once. */
export const newTemplate =
  <Body extends object>(
    workout: WorkoutTemplate,
    save: (storedId?: number) => RequestDescriptor<Body> | Body,
  ): Thunk<Outcome<Body>> =>
  (dispatch, getState) =>
    dispatch(
      sendOnce({
        key: `template ${JSON.stringify(workout)}`,
        trace: {
          fields: { name: workout.template_name },
          known: getState().home.templates.map(({ template_id }) => template_id),
        },
        look: GetHubTemplatesService.load(0),
        read: ({ result }) => result.templates.map(({ template_id, name }) => ({ id: template_id, name })),
        save,
      }),
    );
