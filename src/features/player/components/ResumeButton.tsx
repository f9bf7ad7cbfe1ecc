import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import type { ActiveWorkout } from '@/store/player/items';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { openPlayer } from '../openPlayer';

/** Floats over a performed workout that was gone on with after what the diary has of it. */
export function ResumeButton({ unsent }: { unsent: ActiveWorkout }) {
  const dispatch = useAppDispatch();
  // As it was begun: the entry holds only what was done, perhaps on another phone. A restart begins with the whole workout.
  const { duration_millis: _, ...begun } = unsent;
  const resume = () => dispatch(openPlayer(begun));
  return (
    <FloatingButtons>
      <FloatingButton colorPreset="primary" text={strings('workout.resume_alert.resume_button')} onPress={resume} />
    </FloatingButtons>
  );
}
