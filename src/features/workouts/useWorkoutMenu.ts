/*
 * Builds the menu for one workout from its own fields and the route's parameters. Skipping comes
 * first, a copy is offered only where there is nothing to skip, and editing is added for planned
 * workouts without `coachinfo`. Skipping and editing close the page before their work is
 * dispatched, whereas copying receives `leave` as an argument.
 */
import type { WorkoutTemplate } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { WorkoutRouteParams } from '@/navigation/params/workouts';
import { deletePlannedWorkout, deleteWorkout } from '@/store/diary/deletes';
import { skipPlan } from '@/store/diary/skipPlan';
import { useAppDispatch } from '@/store/hooks';
import { makeRoom } from '@/store/logging/waitingDraft';
import type { SyncThunk } from '@/store/types';
import type { MenuItem } from '@/ui/sheets/BottomMenu';
import { copyWorkout, editWorkout } from './templateActions';

/**
 * Without an id, both scheduled ids are needed; if either is missing or zero there is nothing to
 * skip.
 */
function skipping({ id, planned_workout_info: plan }: WorkoutTemplate) {
  if (id) return skipPlan(id, deleteWorkout(id));
  if (!plan?.scheduled_diaryscheme_id || !plan.scheduled_day_id) return undefined;
  return deletePlannedWorkout(plan.scheduled_diaryscheme_id, plan.scheduled_day_id);
}

/** The menu of a workout's page. `leave` closes that page. */
export function useWorkoutMenu(workout: WorkoutTemplate, params: WorkoutRouteParams, leave: () => void): MenuItem[] {
  const dispatch = useAppDispatch();
  const copy = useSubmit(() => dispatch(copyWorkout(workout, leave)));
  const leaveAnd = (work: SyncThunk<unknown>) => () => {
    leave();
    dispatch(work);
  };

  const menu: MenuItem[] = [];
  const skip = skipping(workout);
  if (skip) menu.push({ title: strings('workout.skip_workout'), action: leaveAnd(skip) });
  else if (params.showCopy) menu.push({ title: strings('workout.make_copy'), action: copy.run });
  if (workout.status === 'planned' && !workout.coachinfo) {
    const edit = leaveAnd(editWorkout(workout, params.onEditedCallback));
    // The page closes and the edit starts only if `makeRoom` resolves to something truthy.
    menu.push({ title: strings('notations.edit'), action: async () => (await dispatch(makeRoom())) && edit() });
  }
  return menu;
}
