import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { updateFilterClear } from '@/store/brp/filter';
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

  const gyms = [...(units.data ?? [])].sort((one, other) => one.name.localeCompare(other.name));
  const homeId = customer.data?.businessUnit?.id ?? USUAL_GYM;
  const homeGym = gyms.find(({ id }) => id === homeId);
  const home = joinTexts([strings('vdl.member.home_gym_title'), homeGym?.name && `(${homeGym.name})`], '   ');
  const chosenGyms = joinTexts(gym.map((id) => gyms.find((one) => one.id === id)?.name));

  const gymFilter = {
    title: strings('vdl.booking.gym_title'),
    icon: 'workout_info_icon_map' as const,
    summary: gym.length > 0 ? chosenGyms : home,
    lines: 2,
    open: () => navigation.navigate('brp_filter_gym', { gyms, homeGym }),
  };
  return (
    <FilterPage
      filters={[
        ...(config.brpBookingsConfig.enableGymFilters ? [gymFilter] : []),
        {
          title: strings('vdl.booking.training_title'),
          icon: 'workouts',
          summary: joinTexts(workoutType) || strings('vdl.booking.all'),
          open: () => navigation.navigate('brp_filter_workout_type'),
        },
        {
          title: strings('vdl.booking.instructors_title'),
          icon: 'workout_info_icon_trainer',
          summary: joinTexts(instructor.map(({ name }) => name)) || strings('vdl.booking.all'),
          open: () => navigation.navigate('brp_filter_instructor'),
        },
      ]}
      onClear={() => dispatch(updateFilterClear())}
      onDone={navigation.goBack}
    />
  );
}
