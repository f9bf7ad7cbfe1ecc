/*
 * Connects the shared picker to the stored workout types, which are plain names, so each name
 * serves as its own id.
 */
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/booking/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterWorkoutTypeScene() {
  const dispatch = useAppDispatch();
  const { filter, workoutTypes } = useAppSelector((state) => state.brp);
  // Sorting works in place, so the list is copied first to leave the store's array untouched.
  return (
    <FilterPicker
      kind="workoutType"
      choices={[...workoutTypes].sort().map((name) => ({ id: name, name }))}
      chosen={filter.workoutType}
      onToggle={({ name }, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('workoutType', name))}
      onClear={() => dispatch(updateFilterClear('workoutType'))}
    />
  );
}
