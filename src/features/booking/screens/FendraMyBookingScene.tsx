import { use } from 'react';
import { BookingContext } from '@/features/common/BookingContext';
import type { ScreenProps } from '@/navigation/types';
import { OwnBookingPage } from '../components/OwnBookingPage';

/** A class that the member has booked, or stands in line for. */
export function FendraMyBookingScene({ route }: ScreenProps<'fendra_my_booking'>) {
  const { userBookings } = use(BookingContext);
  return <OwnBookingPage bookings={userBookings} index={route.params.index} />;
}
