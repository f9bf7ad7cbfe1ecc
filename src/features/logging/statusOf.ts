import type { WorkoutStatus } from '@/api/workouts/records';
import type { CurrentWorkout } from '@/store/logging/state';

/** A stored template may come without a status. It is then known by having only a template's id. */
export const statusOf = ({ status, id, template_id }: CurrentWorkout): WorkoutStatus | undefined =>
  status ?? (template_id && !id ? 'template' : undefined);
