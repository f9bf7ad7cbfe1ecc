import { useEffect, useEffectEvent } from 'react';
import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { readyBrpAccess } from '@/store/booking/brp/credentials';
import { showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { countFilters } from '../classFilter';
import { Classes } from '../components/Classes';
import { ClassListPage } from '../components/ClassListPage';

export function BrpBookingCalendarScene({ route, navigation }: ScreenProps<'brp_booking_calendar'>) {
  const { webCategory } = route.params ?? {};
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.brp.userId);
  const count = useAppSelector((state) => countFilters(state.brp.filter, config.brpBookingsConfig.enableGymFilters));

  const checkCustomer = useEffectEvent(async () => {
    const { customerId } = await dispatch(readyBrpAccess());
    const leave = () => navigation.isFocused() && navigation.goBack();
    if (!customerId) showMessage(strings('failed'), strings('connection_error'), leave);
  });
  useEffect(() => void checkCustomer(), [userId]);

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
