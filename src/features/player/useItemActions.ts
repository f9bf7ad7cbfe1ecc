import { KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import {
  completeExercise,
  pauseWorkout,
  playWorkout,
  replaceExercise,
  selectExercise,
  updateExerciseData,
} from '@/store/player/actions';
import type { EnteredField } from '@/store/player/items';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { usePlayer } from './PlayerContext';

/** What the member can do with the item at `index`. */
export function useItemActions(index: number) {
  const dispatch = useAppDispatch();
  const animate = useLayoutAnimation();
  const { templateId } = usePlayer();

  const changeExercise = () => {
    // Its countdown would run on, and out, behind the list of exercises.
    dispatch(pauseWorkout(templateId));
    ReactNavigationActions.selectExercise({
      callback: (exercise) => dispatch(replaceExercise(templateId, index, exercise)),
    });
  };

  return {
    select() {
      animate();
      dispatch(selectExercise(templateId, index));
    },
    /** In the list the next item waits for the member. */
    setCompleted(completed: boolean) {
      animate();
      dispatch(completeExercise(templateId, index, completed, true));
    },
    completeAndPlayOn() {
      animate(300);
      dispatch(completeExercise(templateId, index, true, false));
    },
    enter: (name: EnteredField, value: number) => void dispatch(updateExerciseData(templateId, index, name, value)),
    setPlaying: (playing: boolean) => void dispatch(playing ? playWorkout(templateId) : pauseWorkout(templateId)),
    changeExercise: isWL(KOVANTA) ? undefined : changeExercise,
  };
}
