/*
 * Shows a booking as a row with its day, since the list spans several, and opens the class's page
 * when pressed. Status and fading are worked out from the same moment.
 */
import type { BrpBooking } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useNow } from '@/ui/useNow';
import { bookingStatus, isOver } from '../brp/bookingState';
import { lengthText } from '../classList';
import { BookingRow } from './BookingRow';

/** One of the member's own places in a class or its queue. */
export function BrpMyBookingCard({ booking }: { booking: BrpBooking }) {
  const now = useNow();
  // `groupActivity` may be missing. The row then has an empty title and a press does nothing, as
  // there is no id to open.
  const { groupActivity, businessUnit, duration } = booking;
  return (
    <BookingRow
      date={dateText(duration.start, 'DD MMM')}
      time={dateText(duration.start, 'HH:mm')}
      title={groupActivity?.name ?? ''}
      lines={[lengthText(duration), businessUnit.name]}
      status={bookingStatus(booking, now)}
      over={isOver(duration, now)}
      onPress={() =>
        groupActivity &&
        ReactNavigationActions.brp_booking({ businessUnitId: businessUnit.id, activityId: groupActivity.id })
      }
    />
  );
}
