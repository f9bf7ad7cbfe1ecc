/*
 * Shows the member's balance above a grid of packs, with two popups that can lie over them.
 * Balance and packs come from the store. Pressing a card sets the opened pack, which mounts
 * PackDetails; its button calls buy, and a successful purchase mounts ThankYou. Dismissing that
 * one reloads the shop.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CoinPack } from '@/api/shop/CoinShopService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { buyCoinProduct, loadCoinShop } from '@/store/shop/coins/actions';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Amount } from './Amount';
import { PackCard } from './PackCard';
import { PackDetails } from './PackDetails';
import { ThankYou } from './ThankYou';

const COLUMNS = 3;
/**
 * Both are used in the width sum and in the styles. They have to agree, or three cards no longer
 * fill a row exactly.
 */
const [EDGE, GAP] = [16, 12];

/** Parts for the avatar, for the coins that the member has earned. */
export function CoinShopView() {
  const dispatch = useAppDispatch();
  // A window of 375 leaves 375 - 32 - 24 = 319 for three cards, about 106 each.
  const cardWidth = (useWindowDimensions().width - 2 * EDGE - (COLUMNS - 1) * GAP) / COLUMNS;
  const { total_xp, coins } = useAppSelector(selectUser).zezo;
  const packs = useAppSelector((state) => state.shop.coinShopProducts);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadCoinShop()));
  useReturn(onRefresh);
  // Cleared only when PackDetails reports that it has closed, so the pack is still there to draw
  // until then.
  const [opened, setOpened] = useState<CoinPack>();
  const [isThanked, setIsThanked] = useState(false);

  // The result tells PackDetails whether to close.
  const buy = async ({ id, value }: CoinPack): Promise<boolean> => {
    // Coins that are not loaded yet count as 0. Having exactly the price is enough: 50 coins buy a
    // pack of 50.
    if ((coins ?? 0) < value) {
      showMessage(strings('zezo.insufficient_funds'), strings('zezo.earn_more'));
      return false;
    }
    const isBought = await dispatch(buyCoinProduct(id));
    // Set before the result is returned, so the thanks do not wait for the details to fade out.
    if (isBought) setIsThanked(true);
    return isBought;
  };

  // The list is told of loading only while it has no packs, so a reload leaves the packs in sight.
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('zezo.credits_shop_title')} />
      <View style={styles.balance}>
        <Amount picture="star" amount={total_xp} />
        <Amount picture="coin" amount={coins} />
      </View>
      <List
        data={packs}
        keyExtractor={({ id }) => String(id)}
        numColumns={COLUMNS}
        renderItem={({ item }) => <PackCard pack={item} width={cardWidth} onPress={() => setOpened(item)} />}
        loading={loading && packs.length === 0}
        failed={failed}
        onRefresh={onRefresh}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.packs}
      />
      {opened ? <PackDetails pack={opened} onBuy={buy} onClosed={() => setOpened(undefined)} /> : null}
      {isThanked ? <ThankYou onDismiss={onRefresh} onClosed={() => setIsThanked(false)} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: EDGE,
    paddingVertical: 12,
    backgroundColor: brand.colors.darkCard.background,
  },
  packs: { gap: GAP, padding: EDGE },
  row: { gap: GAP },
});
