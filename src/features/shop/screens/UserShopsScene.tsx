/*
 * Lists the member's own channels, or offers the way to all channels when there are none. The load
 * serves for its states and its refresh, while the cards are drawn from the shop state, so a
 * change to that state shows without a new load here.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUserShops } from '@/store/shop/channels/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { ShopCard } from '../components/ShopCard';

/** The member's own channels. */
export function UserShopsScene() {
  const dispatch = useAppDispatch();
  const shops = useAppSelector(({ shop }) => shop.userShops);
  // These states are spread into the list before `data`, so the shops from the store win over
  // anything of that name.
  const states = useLoad(() => dispatch(loadUserShops()));
  // A return runs the same refresh that the list has, so channels added or left on another screen
  // are asked for anew.
  useReturn(states.onRefresh);
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('shop.shop_list_title')} />
      <List
        {...states}
        data={shops}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ShopCard shop={item} />}
        empty={{
          icon: 'tabbar_shop',
          title: strings('kit.empty'),
          action: { text: strings('shop.add_channel'), onPress: () => ReactNavigationActions.shops() },
        }}
        initialNumToRender={5}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16 } });
