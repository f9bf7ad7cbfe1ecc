/*
 * Connects the shared picker to the stored gym filter, which is a list of bare ids, while the gyms
 * to choose from and the home gym arrive as route params, so that this screen needs no query of
 * its own.
 */
import type { ScreenProps } from '@/navigation/types';
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/booking/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterGymScene({ route }: ScreenProps<'brp_filter_gym'>) {
  const { gyms, homeGym } = route.params;
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.brp.filter.gym);
  return (
    <FilterPicker
      kind="gym"
      choices={gyms}
      chosen={chosen}
      usual={homeGym}
      onToggle={({ id }, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('gym', id))}
      onClear={() => dispatch(updateFilterClear('gym'))}
    />
  );
}
