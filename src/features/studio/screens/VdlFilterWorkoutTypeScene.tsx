/*
 * Picks the workout types to filter by, from the list handed over in the route. The name serves as
 * id in the picker and as the value in the store, so two types with the same name could not be
 * told apart.
 */
import { FilterPicker } from '@/features/booking/components/FilterPicker';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { choose, clearChoices } from '@/store/studio/filter';

export function VdlFilterWorkoutTypeScene({ route }: ScreenProps<'vdl_filter_workout_type'>) {
  const dispatch = useAppDispatch();
  return (
    <FilterPicker
      kind="workoutType"
      // A class's name is its type.
      choices={route.params.workoutTypes.map(({ name }) => ({ id: name, name }))}
      chosen={useAppSelector((state) => state.vdl.filter.workoutType)}
      onToggle={({ name }, isChosen) => dispatch(choose('workoutType', name, isChosen))}
      onClear={() => dispatch(clearChoices('workoutType'))}
    />
  );
}
