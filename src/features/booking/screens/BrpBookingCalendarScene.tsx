/*
 * Shows the classes that can be booked, either of one category or of all when none is given. The
 * scene gets access to the booking system ready, counts the filters in use for the page's filter
 * button, and leaves the list itself to `Classes`.
 */
import { config } from '@/config/config';
import { useFailedPage } from '@/features/common/useFailedPage';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { readyBrpAccess } from '@/store/booking/brp/credentials';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { countFilters } from '../classFilter';
import { Classes } from '../components/Classes';
import { ClassListPage } from '../components/ClassListPage';

export function BrpBookingCalendarScene({ route }: ScreenProps<'brp_booking_calendar'>) {
  // The page can be opened without params. The category is then undefined, and the title falls
  // back to the general one.
  const { webCategory } = route.params ?? {};
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.brp.userId);
  const count = useAppSelector((state) => countFilters(state.brp.filter, config.brpBookingsConfig.enableGymFilters));

  // The customer id that this yields is not used here; what counts is whether getting it fails,
  // which `useFailedPage` is told next.
  const { failed } = useLoad(async () => (await dispatch(readyBrpAccess())).customerId, userId);
  useFailedPage(failed, 'failed', 'connection_error');

  return (
    <ClassListPage
      title={webCategory?.name || strings('gym.bookings')}
      filterCount={count}
      openFilter={() => ReactNavigationActions.brp_filter()}
    >
      <Classes webCategory={webCategory?.id} />
    </ClassListPage>
  );
}
