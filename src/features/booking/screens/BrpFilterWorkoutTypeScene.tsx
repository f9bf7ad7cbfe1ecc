import { strings } from '@/i18n/strings';
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterWorkoutTypeScene() {
  const dispatch = useAppDispatch();
  const { filter, workoutTypes } = useAppSelector((state) => state.brp);
  return (
    <FilterPicker
      title={strings('vdl.booking.training_title')}
      placeholder={strings('vdl.booking.training_title')}
      emptyText={strings('vdl.booking.no_results_with_filter')}
      choices={[...workoutTypes].sort().map((name) => ({ id: name, name }))}
      isChosen={({ name }) => filter.workoutType.includes(name)}
      onToggle={({ name }, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('workoutType', name))}
      onClear={() => dispatch(updateFilterClear('workoutType'))}
    />
  );
}
