/*
 * Puts the chain's class list and the member's own bookings side by side in two tabs under one
 * bar. The chosen day lives here, shared by the class list and the filter screen that the bar
 * opens. The tab navigator's focus events tell the bar which tab is showing, so that the filter
 * button appears only over the class list.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/common/BookingContext';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { openProfile } from '@/features/common/openProfile';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { selectClassFilter } from '@/store/booking/chain/classFilter';
import { useAppSelector } from '@/store/hooks';
import { NavBar } from '@/ui/bars/NavBar';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { countFilters } from '../classFilter';
import { ChainClasses } from '../components/ChainClasses';
import { FendraMyBookings } from '../components/FendraMyBookings';
import { filterItem } from '../components/filterItem';

/** The chain's classes, and what the member has booked of them. */
export function FendraBookingsScene({ route }: ScreenProps<'fendrabookingsStart'>) {
  const isTabStart = useIsTabStart();
  const profile = useProfileItem(openProfile);
  const { userBookings, personalBookings } = use(BookingContext);
  // Classes and personal bookings are counted together: two of one and one of the other put "(3)"
  // after the tab's title, and none leaves the title bare.
  const count = userBookings.length + personalBookings.length;
  const ownTitle = strings('gym.my_bookings');

  const [day, setDay] = useState(today);
  // The first tab on show does not report itself.
  const [onOverview, setOnOverview] = useState(route.params?.screen !== 'MyBookings');
  // The selector returns the number and not the filter itself, so a filter change that leaves the
  // count the same does not render this screen again.
  const filterCount = useAppSelector((state) => countFilters(selectClassFilter(state)));
  const openFilter = () => ReactNavigationActions.fendra_filter({ day });

  return (
    <Screen edges={['top']}>
      <NavBar
        title={strings('gym.bookings')}
        hideBack={isTabStart}
        items={[isTabStart && profile, onOverview && filterItem(filterCount, openFilter)]}
        containerStyle={styles.bar}
      />
      <TabNavigator
        screenListeners={({ route: tab }) => ({ focus: () => setOnOverview(tab.name === 'Overview') })}
        screens={[
          {
            name: 'Overview',
            // A render function, since the list needs `day` and `setDay`. An inline `component`
            // would be a new type at each render, and the tab would remount and lose its state.
            children: () => <ChainClasses day={day} onDay={setDay} />,
            options: { tabBarLabel: strings('vdl.booking.book') },
          },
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
