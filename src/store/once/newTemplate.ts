import type { Outcome } from '@/api/request';
import { GetHubTemplatesService } from '@/api/workouts/hubServices';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { Sendable } from '../sending';
import type { Thunk } from '../types';
import { sendOnce } from './sendOnce';

interface NewTemplate<Body> {
  workout: WorkoutTemplate;
  /** Names the draft that it comes from. Without one it is a copy: whoever sees that in the list wants another. */
  draft?: string;
  save: (storedId?: number) => Sendable<Body> | Body;
}

/** Adds a workout to the member's templates, once. */
export const newTemplate =
  <Body extends object>({ workout, draft, save }: NewTemplate<Body>): Thunk<Outcome<Body>> =>
  (dispatch, getState) => {
    const known = getState().home.templates.map(({ template_id }) => template_id);
    return dispatch(
      sendOnce({
        key: `template ${draft ?? JSON.stringify(workout)}`,
        trace: { fields: { name: workout.template_name }, known },
        look: GetHubTemplatesService.load(0),
        read: ({ result }) =>
          result.templates
            .filter(({ template_id }) => draft || !known.includes(template_id))
            .map(({ template_id, name }) => ({ id: template_id, name })),
        save,
      }),
    );
  };
