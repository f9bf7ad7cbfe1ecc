/*
 * Connects the shared picker to the stored instructor filter, which keeps whole instructors, so
 * ids are drawn out for the ticks while a toggle passes on the entire object.
 */
import { byName } from '@/lib/byName';
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/booking/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterInstructorScene() {
  const dispatch = useAppDispatch();
  const { filter, instructors } = useAppSelector((state) => state.brp);
  // An instructor with an empty or missing name is left out.
  const named = instructors.filter(({ name }) => name);
  return (
    <FilterPicker
      kind="instructor"
      choices={byName(named)}
      chosen={filter.instructor.map(({ id }) => id)}
      onToggle={(one, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('instructor', one))}
      onClear={() => dispatch(updateFilterClear('instructor'))}
    />
  );
}
