/*
 * Merges the two lists of bookings from the booking context, sorts them by start and draws them as
 * a shelf of cards. With nothing booked, a single card as high as a booking takes the shelf's
 * place and shows loading, a failure with a retry, or an invitation to book. Both ways out lead to
 * the same start screen and differ only in the screen parameter.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { startOf } from '@/features/booking/chain/classState';
import { bookingCard } from '@/features/booking/components/bookingCard';
import { FendraMyBookingCardListItem } from '@/features/booking/components/FendraMyBookingCardListItem';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { allBookings, calcBookingArrayIndex, compoundId } from '@/store/booking/chain/ownBookings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Shelf } from '@/ui/lists/Shelf';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const openBookings = (screen: 'Overview' | 'MyBookings') =>
  ReactNavigationActions.fendrabookings({ screen: 'fendrabookingsStart', params: { screen } });

/**
 * Drawn only once loading is over and has not failed, so that nobody is told they have booked
 * nothing while that is still unknown.
 */
function NoBookings() {
  return (
    <Card style={styles.card}>
      <Picture name="booking_calendar" size={36} color={brand.colors.primary} />
      <View style={styles.texts}>
        <Text>{strings('booking.no_booked_workouts')}</Text>
        <TextButton
          text={strings('booking.book_here')}
          color={brand.colors.primary}
          onPress={() => openBookings('Overview')}
          style={styles.link}
        />
      </View>
    </Card>
  );
}

/** What the member has booked, earliest first, on the dark ground of the home tab. */
export function OwnBookings() {
  const { userBookings, personalBookings, loading, failed, onRefresh } = use(BookingContext);
  // Kept together because the merge and the index lookup of each card must work on the same two
  // lists.
  const lists = { userBookings, personalBookings };
  // A negative difference puts the first one ahead, so a class at 9 stands before one at 10,
  // whichever list it came from.
  const bookings = allBookings(lists).sort((one, other) => startOf(one).diff(startOf(other)));
  const title = strings('booking.my_booked_workouts');

  // Bookings at hand win over the loading and failed flags, so a refresh or a lost connection does
  // not take them off the page.
  if (bookings.length > 0) {
    // A card's index is worked out from the unsorted lists, not from its place on the shelf, which
    // sorting has changed. The place goes into the key instead, so two bookings with an equal
    // compound id still get different keys.
    return (
      <Shelf
        title={`${title} (${bookings.length})`}
        more={strings('booking.see_all')}
        onOpen={() => openBookings('MyBookings')}
        color={brand.colors.white}
        data={bookings}
        keyExtractor={({ booking }, index) => `${compoundId(booking)} ${index}`}
        cardWidth={bookingCard.width}
        renderCard={(one) => (
          <FendraMyBookingCardListItem booking={one} index={calcBookingArrayIndex(one.booking, lists)} useBorder />
        )}
      />
    );
  }
  // When both flags are set, loading wins over the failure.
  return (
    <View style={styles.none}>
      <Text role="heading" variant="h4" color="white" style={styles.title}>
        {title}
      </Text>
      {loading || failed ? (
        <Card style={styles.card}>
          <View style={styles.texts}>
            {loading ? <LoadingState compact /> : <FailedState compact onRetry={onRefresh} />}
          </View>
        </Card>
      ) : (
        <NoBookings />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  title: { minHeight: 36, lineHeight: 36 },
  // As high as a booking, so that nothing below moves when one comes.
  card: { minHeight: bookingCard.height, flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  // The button's own room below would lift the texts off the card's middle.
  link: { alignSelf: 'flex-start', marginBottom: -8 },
});
