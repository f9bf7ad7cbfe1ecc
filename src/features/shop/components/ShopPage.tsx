import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '@/config/config';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadNewsForShop } from '@/store/news/actions';
import { loadShop } from '@/store/shop/channels/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { over, shifted } from '@/ui/headers/scrolling';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { LoadedShop } from './LoadedShop';
import { ShopMenu } from './ShopMenu';

const BAR = 44;

interface Props {
  id: number | string;
  /** In the store tab, where the member switches between their channels. */
  showMenu?: boolean;
}

/** The page of one shop. Another shop in its place starts afresh. */
export const ShopPage = (props: Props) => <Shop key={props.id} {...props} />;

function Shop({ id, showMenu }: Props) {
  const dispatch = useAppDispatch();
  const { result, failed, onRefresh } = useLoad(() => {
    if (config.enableNewsInStore) void dispatch(loadNewsForShop(id));
    return dispatch(loadShop(id));
  });
  // The store keeps only the last few, and the member may come back to this page from many others.
  const shop = useAppSelector((state) => find(state.shop.shopDetails, id)) ?? result;
  const hasShops = useAppSelector((state) => state.shop.userShops.length > 0);
  const profile = useProfileButton();
  const insets = useSafeAreaInsets();
  const [scrollY] = useState(() => new Animated.Value(0));
  const inTab = showMenu && hasShops;
  const leaving = over(scrollY, 0, BAR);

  return (
    <View style={styles.page}>
      {shop ? (
        <LoadedShop {...{ id, shop, scrollY, onRefresh }} hideBack={inTab} />
      ) : (
        <Screen>
          <TopBar hideBack={showMenu} buttons={profile} />
          {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
        </Screen>
      )}
      {/* Also over a channel that can't be loaded: it is the way to the others. */}
      {inTab && config.enableShopMenu ? (
        <Animated.View
          style={[styles.menu, { top: insets.top + 6, opacity: leaving(1, 0) }, shifted(leaving(0, -BAR))]}
        >
          <ShopMenu />
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  menu: { position: 'absolute', left: 16 },
});
