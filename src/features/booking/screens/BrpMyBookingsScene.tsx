/*
 * Merges the booked services and the booked classes into one list by their start. Each booking is
 * tagged with its kind, and the tag decides both its key and the card that draws it. The two
 * queries count as one for the list: it is loading or failed as soon as either is, and a refresh
 * waits for both.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { ServiceBooking } from '@/api/booking/purchaseRecords';
import type { BrpBooking } from '@/api/booking/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Hairline } from '@/ui/layout/Hairline';
import { List } from '@/ui/lists/List';
import { useBookingsQuery } from '../brp/queries';
import { useServiceBookingsQuery } from '../brp/shopQueries';
import { BOOKING_ROW_HEIGHT } from '../components/BookingRow';
import { BrpMyBookingCard } from '../components/BrpMyBookingCard';
import { BrpServiceBookingCard } from '../components/BrpServiceBookingCard';

/**
 * The tag lets TypeScript tell the two kinds of booking apart without looking inside them.
 */
type Entry = { kind: 'service'; booking: ServiceBooking } | { kind: 'activity'; booking: BrpBooking };

/**
 * The kind comes first, since a service and a class may share an id. For a class, type is also the
 * name of the field that holds the id, so it goes into the key as well.
 */
const keyOf = ({ kind, booking }: Entry) =>
  `${kind} ${kind === 'service' ? booking.id : `${booking.type} ${booking[booking.type]?.id}`}`;

/** What the member has booked, earliest first. */
export function BrpMyBookingsScene() {
  const services = useServiceBookingsQuery();
  const classes = useBookingsQuery();
  // A new array on each render, so the sorting below doesn't reorder the queries' own data.
  const entries: Entry[] = [
    ...(services.data ?? []).map((booking) => ({ kind: 'service', booking }) as const),
    ...(classes.data ?? []).map((booking) => ({ kind: 'activity', booking }) as const),
  ];
  return (
    <View style={styles.page}>
      <List
        data={entries.sort((one, other) => dayjs(one.booking.duration.start).diff(other.booking.duration.start))}
        keyExtractor={keyOf}
        renderItem={({ item }) =>
          item.kind === 'service' ? (
            <BrpServiceBookingCard booking={item.booking} />
          ) : (
            <BrpMyBookingCard booking={item.booking} />
          )
        }
        ItemSeparatorComponent={Hairline}
        rowHeight={BOOKING_ROW_HEIGHT}
        loading={services.loading || classes.loading}
        failed={services.failed || classes.failed}
        onRefresh={() => Promise.all([classes.onRefresh(), services.onRefresh()])}
        empty={{ icon: 'booking_calendar', text: strings('booking.no_bookings') }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: brand.colors.page_background } });
