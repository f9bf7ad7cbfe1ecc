/*
 * Sums up the stored filters by name and opens a picker for each kind. The pickers write to the
 * same store, so the summary is up to date when the member returns. The gym part disappears
 * altogether if the configuration turns it off.
 */
import { config } from '@/config/config';
import { byName } from '@/lib/byName';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { updateFilterClear } from '@/store/booking/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useBusinessUnitsQuery, useCustomerQuery } from '../brp/queries';
import { FilterPage } from '../components/FilterPage';

/** Until the member's own gym is known. */
const USUAL_GYM = 1;

export function BrpFilterScene({ navigation }: ScreenProps<'brp_filter'>) {
  const dispatch = useAppDispatch();
  const { gym, workoutType, instructor } = useAppSelector((state) => state.brp.filter);
  const units = useBusinessUnitsQuery();
  const customer = useCustomerQuery();

  const gyms = byName(units.data ?? []);
  // Also applies to a customer without a gym. If the list has no gym with this id, homeGym is
  // undefined and no home name is shown.
  const homeId = customer.data?.businessUnit?.id ?? USUAL_GYM;
  const homeGym = gyms.find(({ id }) => id === homeId);
  // The store holds only ids. One that isn't in the list, as before the gyms have loaded, becomes
  // an empty text, so the number of entries still equals the number of chosen gyms.
  const chosenGyms = gym.map((id) => gyms.find((one) => one.id === id)?.name ?? '');

  return (
    <FilterPage
      gyms={
        config.brpBookingsConfig.enableGymFilters
          ? {
              chosen: chosenGyms,
              home: homeGym?.name,
              open: () => ReactNavigationActions.brp_filter_gym({ gyms, homeGym }),
            }
          : undefined
      }
      workoutTypes={{ chosen: workoutType, open: () => ReactNavigationActions.brp_filter_workout_type() }}
      instructors={{
        chosen: instructor.map(({ name }) => name),
        open: () => ReactNavigationActions.brp_filter_instructor(),
      }}
      onClear={() => dispatch(updateFilterClear())}
      onDone={navigation.goBack}
    />
  );
}
