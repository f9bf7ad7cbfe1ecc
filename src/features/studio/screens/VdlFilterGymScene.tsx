/*
 * Picks the gyms to filter by, from the list handed over in the route. The store keeps bare gym
 * ids, so a toggle passes on just the id, and the home gym is offered as the usual one if the list
 * has it.
 */
import { FilterPicker } from '@/features/booking/components/FilterPicker';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { choose, clearChoices } from '@/store/studio/filter';

export function VdlFilterGymScene({ route }: ScreenProps<'vdl_filter_gym'>) {
  const { gyms } = route.params;
  const dispatch = useAppDispatch();
  const { filter, membership } = useAppSelector((state) => state.vdl);
  return (
    <FilterPicker
      kind="gym"
      choices={gyms}
      chosen={filter.gym}
      usual={gyms.find(({ id }) => id === membership.homeGym?.id)}
      onToggle={({ id }, isChosen) => dispatch(choose('gym', id, isChosen))}
      onClear={() => dispatch(clearChoices('gym'))}
    />
  );
}
