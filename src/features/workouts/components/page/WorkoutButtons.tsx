import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { planTemplate } from '@/store/logging/saveWorkouts';
import { putWorkoutTemplateInState } from '@/store/player/actions';
import { saveWorkoutTemplate, savingPlayedWorkout } from '@/store/player/saves';
import { templateKeyOf } from '@/store/player/state';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { PlanButton } from '../PlanButton';

interface Props {
  workout: WorkoutTemplate;
  canPlan: boolean;
  onPerformed: (result: WorkoutSaveResult) => void;
}

/** Floats over the foot of the page: starts the workout or saves it as performed, and plans it. */
export function WorkoutButtons({ workout, canPlan, onPerformed }: Props) {
  const dispatch = useAppDispatch();
  const templateId = templateKeyOf(workout);
  const saving = useAppSelector((state) => isBusy(state, savingPlayedWorkout(templateId)));
  const hasItems = !!workout.workout_order?.length;

  const start = () => {
    if (templateId === undefined) return;
    // A page in another tab may since have put its own record under the same key.
    dispatch(putWorkoutTemplateInState(workout));
    const fallbackImage = workout.header_url;
    ReactNavigationActions.performWorkoutList({ templateId, fallbackImage, isVideoModeAvailable: true });
  };
  const saveAsPerformed = async () => {
    const result = await dispatch(saveWorkoutTemplate(workout));
    if (result) onPerformed(result);
  };
  const plan = async (day: Day) => templateId !== undefined && dispatch(planTemplate(templateId, day));

  return (
    <FloatingButtons>
      <FloatingButton
        text={strings(hasItems ? 'workout.perform_workout' : 'workout.save_as_performed')}
        colorPreset="primary"
        size={canPlan ? 'medium' : 'large'}
        loading={!hasItems && saving}
        onPress={hasItems ? start : saveAsPerformed}
      />
      {canPlan ? <PlanButton onPlan={plan} /> : null}
    </FloatingButtons>
  );
}
