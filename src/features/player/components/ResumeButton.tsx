import type { WorkoutTemplate } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import type { ActiveWorkout } from '@/store/player/items';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { openPlayer } from '../openPlayer';

interface Props {
  entry: WorkoutTemplate;
  unsent: ActiveWorkout;
}

/** Floats over a performed workout that was gone on with after what the diary has of it. */
export function ResumeButton({ entry, unsent: { workout_order, strength_exercises } }: Props) {
  const dispatch = useAppDispatch();
  // The entry holds only what was done. A restart begins with the whole workout.
  const resume = () => dispatch(openPlayer({ ...entry, workout_order, strength_exercises }));
  return (
    <FloatingButtons>
      <FloatingButton
        size="large"
        colorPreset="primary"
        text={strings('workout.resume_alert.resume_button')}
        onPress={resume}
      />
    </FloatingButtons>
  );
}
