/*
 * Puts the class and personal bookings from `BookingContext` together in one list of cards sorted
 * by start, with the load states and the refresh of that same context.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { allBookings, calcBookingArrayIndex, compoundId } from '@/store/booking/chain/ownBookings';
import { List } from '@/ui/lists/List';
import { startOf } from '../chain/classState';
import { bookingCard } from './bookingCard';
import { FendraMyBookingCardListItem } from './FendraMyBookingCardListItem';

/** All that the member has booked at the chain's gyms, earliest first. */
export function FendraMyBookings() {
  const { userBookings, personalBookings, loading, failed, onRefresh } = use(BookingContext);
  // Both calls below need the same two lists. The card's `index` is looked up in them by booking,
  // since the place in the sorted list says nothing about the place in `personalBookings`.
  const lists = { userBookings, personalBookings };
  // The key ends in the place in the list, so two entries with the same compound id don't clash.
  return (
    <View style={styles.page}>
      <List
        data={allBookings(lists).sort((one, other) => startOf(one).diff(startOf(other)))}
        keyExtractor={({ booking }, index) => `${compoundId(booking)} ${index}`}
        renderItem={({ item }) => (
          <FendraMyBookingCardListItem booking={item} index={calcBookingArrayIndex(item.booking, lists)} />
        )}
        loading={loading}
        rowHeight={bookingCard.height}
        failed={failed}
        refreshFailed={failed}
        onRefresh={onRefresh}
        empty={{ icon: 'booking_calendar', text: strings('booking.no_booked_workouts') }}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.page_background },
  cards: { gap: 12, padding: 16 },
});
