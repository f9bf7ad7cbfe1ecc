import { useState } from 'react';
import { countFilters } from '@/features/booking/classFilter';
import { ClassCalendar } from '@/features/booking/components/ClassCalendar';
import { ClassListPage } from '@/features/booking/components/ClassListPage';
import { strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadClasses } from '@/store/vdl/classes';
import { clearChoices } from '@/store/vdl/filter';
import { loadMemberOnce } from '@/store/vdl/member';
import { useLoad } from '@/ui/lists/useLoad';
import { classesOn } from '../classList';
import { ClassRow } from '../components/ClassRow';

/** The days and classes of the chosen gyms, or else of the member's own. */
export function VdlBookingCalendarScene({ navigation }: ScreenProps<'vdl_booking_calendar'>) {
  const dispatch = useAppDispatch();
  const { classes, filter, membership } = useAppSelector((state) => state.vdl);
  const [day, setDay] = useState<Day>(today);
  const states = useLoad(async () => {
    const [loaded, isMember] = await Promise.all([dispatch(loadClasses(day)), dispatch(loadMemberOnce())]);
    return isMember ? loaded : undefined;
  }, day);

  return (
    <ClassListPage
      title={strings('vdl.booking.book_workouts_title')}
      filterCount={countFilters(filter)}
      openFilter={() => navigation.navigate('vdl_filter')}
    >
      <ClassCalendar
        loading={states.loading}
        failed={states.failed}
        onRefresh={states.onRefresh}
        classes={classesOn(day, classes, filter.gym, membership.homeGym)}
        filter={filter}
        clearFilter={() => dispatch(clearChoices())}
        renderClass={(one) => <ClassRow one={one} onPress={() => navigation.navigate('vdl_booking', { id: one.id })} />}
        day={day}
        onDay={setDay}
      />
    </ClassListPage>
  );
}
