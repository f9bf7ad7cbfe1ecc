import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/alerts';
import { readyBrpAccess } from '@/store/brp/credentials';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NavBar } from '@/ui/bars/NavBar';
import { Icon } from '@/ui/images/Icon';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { countFilters } from '../brp/classList';
import { Classes } from '../components/Classes';

function FilterIcon({ count }: { count: number }) {
  return (
    <View>
      <Icon icon="filter" size={26} />
      {count > 0 ? (
        <View style={styles.badge}>
          <Text variant="h8" color="white">
            {count}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

export function BrpBookingCalendarScene({ route, navigation }: ScreenProps<'brp_booking_calendar'>) {
  const { webCategory } = route.params ?? {};
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.brp.userId);
  const count = useAppSelector((state) => countFilters(state.brp.filter, config.brpBookingsConfig.enableGymFilters));

  const checkCustomer = useEffectEvent(async () => {
    const { customerId } = await dispatch(readyBrpAccess());
    const leave = () => navigation.isFocused() && navigation.goBack();
    if (!customerId) showMessage(strings('failed'), strings('connection_error'), leave);
  });
  useEffect(() => void checkCustomer(), [userId]);

  return (
    <Screen>
      <NavBar
        hideBack={false}
        title={webCategory?.name || strings('gym.bookings')}
        items={[
          {
            alignment: 'right',
            label: joinTexts([strings('vdl.booking.filter_title'), count]),
            action: () => navigation.navigate('brp_filter'),
            component: () => <FilterIcon count={count} />,
          },
        ]}
        containerStyle={styles.bar}
      />
      <Classes webCategory={webCategory?.id} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.container_background },
  badge: {
    position: 'absolute',
    top: -7,
    right: -9,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: brand.colors.highlight,
  },
});
