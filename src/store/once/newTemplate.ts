import { GetHubTemplatesService } from '@/api/workouts/hubServices';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { Sendable } from '../sending';
import { sendOnce } from './sendOnce';

interface NewTemplate<Body> {
  workout: WorkoutTemplate;
  /** Names what it comes from. Without it, it is a copy: whoever sees that in the list wants another. */
  draft?: string;
  save: (storedId?: number) => Sendable<Body>;
}

/** Adds a workout to the member's templates, once. */
export const newTemplate = <Body>({ workout, draft, save }: NewTemplate<Body>) =>
  sendOnce({
    key: `template ${draft ?? JSON.stringify(workout)}`,
    fields: { name: workout.template_name },
    look: () => GetHubTemplatesService.load(0),
    read: ({ result }) => result.templates.map(({ template_id, name }) => ({ id: template_id, name })),
    save,
    hasSeen: (id, { home }) => !draft && home.templates.some(({ template_id }) => template_id === id),
  });
