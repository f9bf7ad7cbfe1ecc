/*
 * Picks one of three outcomes from the booking context and the store: a strip of booked classes, a
 * note that nothing is coming, or nothing at all. The note is held back while bookings load and
 * when either list has failed.
 */
import { use } from 'react';
import { FendraMyBookingCardListItem } from '@/features/booking/parts';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { allBookings, calcBookingArrayIndex, compoundId } from '@/store/booking/chain/ownBookings';
import { hasFailed } from '@/store/busy';
import { upcomingActivitiesLoading } from '@/store/diary/lists';
import { useAppSelector } from '@/store/hooks';
import { CardStrip } from './CardStrip';
import { NothingRow } from './NothingRow';
import { SectionTitle } from './SectionTitle';

/** The member's bookings; or, when it is known that nothing is planned either, that nothing is coming. */
export function BookingSection() {
  const lists = use(BookingContext);
  const mayHavePlans = useAppSelector(
    (state) => state.home.upcomingActivities.length > 0 || hasFailed(state, upcomingActivitiesLoading),
  );
  const bookings = allBookings(lists);
  // An empty list proves nothing while its load is running or has failed.
  const mayHaveBookings = bookings.length > 0 || lists.loading || lists.failed;

  if (!mayHaveBookings && !mayHavePlans) {
    return (
      <>
        <SectionTitle text={strings('home.upcoming_activities_title')} />
        <NothingRow text={strings('no_planned_text')} />
      </>
    );
  }
  // Plans may exist here, or the bookings are not known yet, so the note would be wrong.
  if (bookings.length === 0) return null;
  // The position is part of the key, so that a booking listed twice still gets two different keys.
  return (
    <>
      <SectionTitle text={strings('gym.upcoming_bookings')} />
      <CardStrip
        items={bookings}
        keyOf={({ booking }, index) => `${compoundId(booking)} ${index}`}
        renderCard={(held) => (
          <FendraMyBookingCardListItem booking={held} index={calcBookingArrayIndex(held.booking, lists)} useBorder />
        )}
      />
    </>
  );
}
