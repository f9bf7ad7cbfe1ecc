/*
 * Shows the class list for a chosen day, with a filter button that carries the number of active
 * filters.
 */
import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { selectClassFilter } from '@/store/booking/chain/classFilter';
import { useAppSelector } from '@/store/hooks';
import { countFilters } from '../classFilter';
import { ChainClasses } from '../components/ChainClasses';
import { ClassListPage } from '../components/ClassListPage';

/** The chain's classes as a page of their own. */
export function FendraBookingCalendarScene() {
  // The day is held here and not in `ChainClasses`, because the filter screen is opened with it
  // too.
  const [day, setDay] = useState(today);
  const filter = useAppSelector(selectClassFilter);
  return (
    <ClassListPage
      title={strings('gym.bookings')}
      filterCount={countFilters(filter)}
      openFilter={() => ReactNavigationActions.fendra_filter({ day })}
    >
      <ChainClasses day={day} onDay={setDay} />
    </ClassListPage>
  );
}
