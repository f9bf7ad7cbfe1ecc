/*
 * Shows the member's bookings as a tab under a bar with a profile button. The tab's label carries
 * their number, read from the booking context, so it follows when the context changes.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/booking/components/BookingContext';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { NavBar } from '@/ui/bars/NavBar';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { FendraMyBookings } from '../components/FendraMyBookings';

/** The chain's classes, and what the member has booked of them. */
export function FendraBookingsScene() {
  const profile = useProfileItem(() => ReactNavigationActions.navbar({ screen: 'my_pages' }));
  const { userBookings, personalBookings } = use(BookingContext);
  // Both lists count: two bookings in one and one in the other give "(3)" after the title. With
  // none, the title stands alone instead of showing a zero.
  const count = userBookings.length + personalBookings.length;
  const ownTitle = strings('gym.my_bookings');
  return (
    <Screen>
      <NavBar title={strings('gym.bookings')} items={[profile]} containerStyle={styles.bar} />
      <TabNavigator
        screens={[
          {
            name: 'MyBookings',
            component: FendraMyBookings,
            options: { tabBarLabel: count > 0 ? `${ownTitle} (${count})` : ownTitle },
          },
        ]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: brand.colors.container_background } });
