import { strings } from '@/i18n/strings';
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterInstructorScene() {
  const dispatch = useAppDispatch();
  const { filter, instructors } = useAppSelector((state) => state.brp);
  const named = instructors.filter(({ name }) => name);
  return (
    <FilterPicker
      title={strings('vdl.booking.instructors_title')}
      placeholder={strings('vdl.booking.search_instructor_placeholder')}
      emptyText={strings('vdl.booking.search_no_matching_instructors')}
      choices={named.sort((one, other) => one.name.localeCompare(other.name))}
      isChosen={({ id }) => filter.instructor.some((chosen) => chosen.id === id)}
      onToggle={(one, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('instructor', one))}
      onClear={() => dispatch(updateFilterClear('instructor'))}
    />
  );
}
