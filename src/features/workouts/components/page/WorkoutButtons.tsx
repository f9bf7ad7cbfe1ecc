/*
 * Chooses what the main floating button does from the content of the workout. With items in its
 * order it opens the player, and without any it saves the workout as performed straight away. The
 * plan button beside it depends on `canPlan` alone.
 */
import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { openPlayer } from '@/features/player/openPlayer';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { planTemplate } from '@/store/logging/saveWorkouts';
import { saveWorkoutTemplate, savingPlayedWorkout } from '@/store/player/saves';
import { templateKeyOf } from '@/store/player/state';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { PlanButton } from '../PlanButton';

interface Props {
  workout: WorkoutTemplate;
  canPlan: boolean;
  /**
   * Called only after a save made from this page's button returned a result, not when the player
   * is opened.
   */
  onPerformed: (result: WorkoutSaveResult) => void;
}

/** Floats over the foot of the page: starts the workout or saves it as performed, and plans it. */
export function WorkoutButtons({ workout, canPlan, onPerformed }: Props) {
  const dispatch = useAppDispatch();
  const templateId = templateKeyOf(workout);
  // Looked up by template, and shown as loading only on the button that saves, not on the one that
  // opens the player.
  const saving = useAppSelector((state) => isBusy(state, savingPlayedWorkout(templateId)));
  // False for a missing order as well as for an empty one.
  const hasItems = !!workout.workout_order?.length;

  const saveAsPerformed = async () => {
    const result = await dispatch(saveWorkoutTemplate(workout));
    if (result) onPerformed(result);
  };
  // Without a template key nothing is dispatched and the promise resolves to false. The check is
  // against undefined, so a key of 0 or an empty string would still be planned.
  const plan = async (day: Day) => templateId !== undefined && dispatch(planTemplate(templateId, day));

  return (
    <FloatingButtons>
      <FloatingButton
        shared={canPlan}
        text={strings(hasItems ? 'workout.perform_workout' : 'workout.save_as_performed')}
        colorPreset="primary"
        loading={!hasItems && saving}
        onPress={hasItems ? () => dispatch(openPlayer(workout)) : saveAsPerformed}
      />
      {canPlan ? <PlanButton onPlan={plan} /> : null}
    </FloatingButtons>
  );
}
