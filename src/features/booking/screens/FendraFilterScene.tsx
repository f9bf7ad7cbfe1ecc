import { use, useEffect, useState } from 'react';
import { getUserLanguage } from '@/config/locale';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { clearClassFilter, keepClassFilter, selectClassFilter } from '@/store/fendraPersistent/classFilter';
import { selectHomeGym } from '@/store/fendraPersistent/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { BookingContext } from '../components/BookingContext';
import { FilterPage } from '../components/FilterPage';

export function FendraFilterScene({ route, navigation }: ScreenProps<'fendra_filter'>) {
  const day = route.params?.day;
  const dispatch = useAppDispatch();
  const { centers } = use(BookingContext);
  const filter = useAppSelector(selectClassFilter);
  const homeId = useAppSelector(selectHomeGym);

  // The chain keeps what the member leaves with, and not each tap on the way there.
  const [before] = useState(filter);
  useEffect(() => () => void dispatch(keepClassFilter(before)), [dispatch, before]);

  const gyms = centers
    .filter(({ hasGt, showInCenterSelection }) => hasGt && showInCenterSelection)
    .map(({ centerId, webName }) => ({ id: String(centerId), name: webName }))
    .sort((one, other) => one.name.localeCompare(other.name));
  const homeGym = gyms.find(({ id }) => id === homeId);

  return (
    <FilterPage
      gyms={{
        chosen: gyms.filter(({ id }) => filter.gym.includes(id)).map(({ name }) => name),
        home: homeGym?.name,
        noHome: homeId ? undefined : strings('booking.choose_gym'),
        open: () => navigation.navigate('fendra_filter_gym', { gyms, homeGym }),
      }}
      workoutTypes={{
        chosen: filter.workoutType,
        open: () => navigation.navigate('fendra_filter_workout_type', { day }),
      }}
      instructors={{
        chosen: filter.instructor.map(({ name }) => name),
        open: () => navigation.navigate('fendra_filter_instructor', { day, language: getUserLanguage() }),
      }}
      onClear={() => dispatch(clearClassFilter())}
      onDone={navigation.goBack}
    />
  );
}
