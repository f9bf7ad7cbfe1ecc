/*
 * Shows a time with staff as a row and hands the whole booking to its page, so that page is not
 * given a mere id. The status reads as booked even once the time is over; only the fading tells
 * the difference.
 */
import type { ServiceBooking } from '@/api/booking/purchaseRecords';
import { dateText } from '@/i18n/dates';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useNow } from '@/ui/useNow';
import { isOver } from '../brp/bookingState';
import { lengthText } from '../classList';
import { isBooked } from '../statusTexts';
import { BookingRow } from './BookingRow';

/** One of the member's own times with staff. */
export function BrpServiceBookingCard({ booking }: { booking: ServiceBooking }) {
  // The gym may be missing; its line is then empty, and BookingRow leaves it out.
  const { serviceProduct, businessUnit, duration } = booking;
  return (
    <BookingRow
      date={dateText(duration.start, 'DD MMM')}
      time={dateText(duration.start, 'HH:mm')}
      title={serviceProduct.name}
      lines={[lengthText(duration), businessUnit?.name ?? '']}
      status={[isBooked()]}
      over={isOver(duration, useNow())}
      onPress={() => ReactNavigationActions.brp_service_booking({ serviceBooking: booking })}
    />
  );
}
