import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Hairline } from '@/ui/layout/Hairline';
import { List } from '@/ui/lists/List';
import { useBookingsQuery } from '../brp/queries';
import { BrpMyBookingCard } from '../components/BrpMyBookingCard';

/** What the member has booked, earliest first. */
export function BrpMyBookingsScene() {
  const { data = [], ...states } = useBookingsQuery();
  return (
    <View style={styles.page}>
      <List
        {...states}
        data={[...data].sort((one, other) => dayjs(one.duration.start).diff(other.duration.start))}
        keyExtractor={({ type, ...booking }) => `${type} ${booking[type]?.id}`}
        renderItem={({ item }) => <BrpMyBookingCard booking={item} />}
        ItemSeparatorComponent={Hairline}
        empty={{ icon: 'booking_calendar', text: strings('booking.no_booked_workouts') }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: brand.colors.page_background } });
