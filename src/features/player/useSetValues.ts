import type { ExerciseItem } from '@/store/player/items';
import { useWorkout } from './PlayerContext';
import { lastSetLike, type SetValues, valuesOf } from './setValues';
import { useItemActions } from './useItemActions';

/** The values that a set shows. With `carriesOver`, an open set starts from the last one of its exercise. */
export function useSetValues(item: ExerciseItem, index: number, carriesOver: boolean) {
  const { enter } = useItemActions(index);
  const carried = useWorkout(({ workout }) =>
    carriesOver && !item.completed ? lastSetLike(workout, item) : undefined,
  );
  const values: SetValues = valuesOf(item.data, carried);

  /** Makes what is shown the performed values. */
  const storeValues = () => {
    if (item.data.execution_type !== 'reps') return;
    enter('reps', values.reps);
    enter('weight', values.weight);
  };
  return { values, storeValues };
}
