/*
 * Lists the channels with a card for each, and loads further ones by offset. The cards are drawn
 * from the shop state and not from what a load returns.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadShops } from '@/store/shop/channels/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { ShopCard } from '../components/ShopCard';

/** Every channel that there is. */
export function ShopsScene() {
  const dispatch = useAppDispatch();
  const { shops, shopCount } = useAppSelector((state) => state.shop);
  // The number of shops held is also the offset of the next page: with 20 of 45 held it is 20, and
  // with all 45 it is null, as there is nothing more to ask for.
  const paging = usePagedLoad(shops.length < shopCount ? shops.length : null, (offset?: number) =>
    dispatch(loadShops(offset)),
  );
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('shop.shop_list_title')} />
      <List
        {...paging}
        data={shops}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ShopCard shop={item} />}
        initialNumToRender={5}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16 } });
