/*
 * Shows a day's classes at the gyms that count for the member, and lets them change day, open a
 * class or go to the filter. Loads put their classes and membership in the store, from which the
 * page reads them back, so the list follows the store and not a load's own result. Classes and
 * member load separately, each with its own loading and failed states.
 */
import { useState } from 'react';
import { countFilters } from '@/features/booking/classFilter';
import { ChooseGym } from '@/features/booking/components/ChooseGym';
import { ClassCalendar } from '@/features/booking/components/ClassCalendar';
import { ClassListPage } from '@/features/booking/components/ClassListPage';
import { strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadClasses } from '@/store/studio/classes';
import { clearChoices } from '@/store/studio/filter';
import { renewMember } from '@/store/studio/member';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { useNow } from '@/ui/useNow';
import { classesOn } from '../classList';
import { ClassRow } from '../components/ClassRow';

/** The days and classes of the chosen gyms, or else of the member's own. Who has none is asked to choose. */
export function VdlBookingCalendarScene() {
  const now = useNow();
  const dispatch = useAppDispatch();
  const { classes, filter, membership } = useAppSelector((state) => state.vdl);
  const [day, setDay] = useState<Day>(today);
  const states = useLoad(() => dispatch(loadClasses(day)), day);
  useReturn(() => dispatch(loadClasses(day, true)));
  // Needed for the home gym. Its states are shown only while no gym is known, so a failed renewal
  // does not hide a calendar that can already be drawn.
  const member = useLoad(() => dispatch(renewMember()));
  // Chosen gyms go before the home gym: a choice of [3, 5] is used as it is, no choice with home
  // gym 7 gives [7], and with neither the list stays empty and no calendar is drawn.
  const gyms = filter.gym.length > 0 || !membership.homeGym ? filter.gym : [membership.homeGym.id];
  const openFilter = () => ReactNavigationActions.vdl_filter();

  return (
    <ClassListPage
      title={strings('vdl.booking.book_workouts_title')}
      filterCount={countFilters(filter)}
      openFilter={openFilter}
    >
      {gyms.length > 0 ? (
        <ClassCalendar
          loading={states.loading}
          failed={states.failed}
          onRefresh={states.onRefresh}
          classes={classesOn(day, classes, gyms, now)}
          filter={filter}
          clearFilter={() => dispatch(clearChoices())}
          renderClass={(one) => (
            <ClassRow one={one} onPress={() => ReactNavigationActions.vdl_booking({ id: one.id })} />
          )}
          day={day}
          onDay={setDay}
        />
      ) : member.loading ? (
        <LoadingState />
      ) : member.failed ? (
        <FailedState onRetry={member.onRefresh} />
      ) : (
        <ChooseGym openFilter={openFilter} />
      )}
    </ClassListPage>
  );
}
