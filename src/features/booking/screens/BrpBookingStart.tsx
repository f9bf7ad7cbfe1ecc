/*
 * Puts the bookable categories and the member's bookings in two tabs under one bar, and follows up
 * on payments from before. Both payment tasks are started when the screen mounts, and the look at
 * late bookings is repeated through useReturn.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { endEarlierPayment, lookAtLateBookings } from '@/store/booking/brp/payment';
import { useAppDispatch } from '@/store/hooks';
import { NavBar } from '@/ui/bars/NavBar';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { useReturn } from '@/ui/lists/useReturn';
import { WebCategories } from './BrpBookingOverviewScene';
import { BrpMyBookingsScene } from './BrpMyBookingsScene';

/** What can be booked, and what the member has booked. */
export function BrpBookingStart() {
  const dispatch = useAppDispatch();
  // The store's dispatch keeps its identity, so this runs once per mount. The two tasks start
  // together, and neither waits for the other or holds up the screen.
  useEffect(() => {
    void dispatch(endEarlierPayment());
    void dispatch(lookAtLateBookings());
  }, [dispatch]);
  // Only the late bookings are looked at again here; ending an earlier payment stays tied to the
  // mount.
  useReturn(() => dispatch(lookAtLateBookings()));
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  return (
    <Screen>
      <NavBar title={strings('vdl.booking.book')} items={[profile]} containerStyle={styles.bar} />
      <TabNavigator
        screens={[
          {
            name: 'Overview',
            component: WebCategories,
            options: { tabBarLabel: strings('vdl.booking.book') },
          },
          {
            name: 'MyBookings',
            component: BrpMyBookingsScene,
            options: { tabBarLabel: strings('gym.my_bookings') },
          },
        ]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: brand.colors.container_background } });
