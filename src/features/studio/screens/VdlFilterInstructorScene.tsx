/*
 * Picks the instructors to filter by, from the list handed over in the route. The store keeps the
 * whole choice and not just its id, so the ids are drawn out for the picker and a toggle passes on
 * the full record.
 */
import { FilterPicker } from '@/features/booking/components/FilterPicker';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { choose, clearChoices } from '@/store/studio/filter';

export function VdlFilterInstructorScene({ route }: ScreenProps<'vdl_filter_instructor'>) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.vdl.filter.instructor);
  return (
    <FilterPicker
      kind="instructor"
      choices={route.params.instructors}
      chosen={chosen.map(({ id }) => id)}
      onToggle={(one, isChosen) => dispatch(choose('instructor', one, isChosen))}
      onClear={() => dispatch(clearChoices('instructor'))}
    />
  );
}
