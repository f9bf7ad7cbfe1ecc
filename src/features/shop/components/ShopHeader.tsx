/*
 * Draws the part of a shop's page that stands under its picture, as a fragment of two sibling
 * views: texts, then buttons. The edition is checked first: FENDRA gets a fixed logotype and
 * member links, while the others get the shop's own logo, name and tagline with an about button.
 * Login state and the member's shops come from the store and decide which buttons appear. Adding a
 * shop goes through a small button component of its own, so its submit state exists only while
 * that button is shown.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addShop, hasChannels } from '@/store/shop/channels/actions';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * The dispatch runs through `useSubmit`, whose `busy` drives the button's loading look, so the
 * button needs no state of its own.
 */
function AddShopButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const add = useSubmit(() => dispatch(addShop(id)));
  return <OutlineButton text={strings('shop.add_shop_button')} loading={add.busy} onPress={add.run} />;
}

/**
 * What stands below a shop's picture: who it is, and the ways on. The chain's own shop goes by the chain's logotype. No view
 * is around both, from which the page wouldn't scroll.
 */
export function ShopHeader({ shop }: { shop: ShopRecord }) {
  // Both selectors run ahead of the edition check, because hooks have to be called in the same
  // order on each render.
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // True once this shop is among the member's shops, which takes the add button away. With
  // `userShops` of ids 3 and 8, shop 8 is own and shop 5 is not.
  const isOwn = useAppSelector((state) => state.shop.userShops.some(({ id }) => id === shop.id));
  const { id, name, tagline, logo, background_gradient } = shop;

  // Logged-out members get the logotype alone here. The `ptonline` link also needs that kind among
  // the shop's `product_types`.
  if (isWL(FENDRA)) {
    return (
      <>
        <View style={styles.texts}>
          <Picture name="logotype" width={120} height={36} />
        </View>
        {isLoggedIn ? (
          <View style={styles.buttons}>
            <OutlineButton text={strings('favorites.title')} onPress={() => ReactNavigationActions.favorites()} />
            {shop.product_types.includes('ptonline') ? (
              <OutlineButton
                text={strings('shop.product_type.ptonline')}
                onPress={() => ReactNavigationActions.ptOnline()}
              />
            ) : null}
          </View>
        ) : null}
      </>
    );
  }
  return (
    <>
      <View style={styles.texts}>
        <View style={styles.row}>
          {logo ? (
            <View style={[styles.badge, { backgroundColor: background_gradient?.top_color }]}>
              <RemotePicture uri={logo} fit="contain" style={styles.logo} />
            </View>
          ) : null}
          <Text
            role="heading"
            variant="h3"
            onPicture
            numberOfLines={2}
            maxFontSizeMultiplier={1.5}
            style={styles.title}
          >
            {name}
          </Text>
        </View>
        {tagline ? (
          <Text onPicture align="center" numberOfLines={2} maxFontSizeMultiplier={1.5}>
            {tagline}
          </Text>
        ) : null}
      </View>
      <View style={styles.buttons}>
        {hasChannels && isLoggedIn && !isOwn && !config.enableChannelSelector ? <AddShopButton id={id} /> : null}
        <OutlineButton
          text={strings('shop.about_channel_button')}
          onPress={() => ReactNavigationActions.aboutShop({ shop })}
        />
      </View>
    </>
  );
}

/**
 * `pointerEvents: 'none'` lets touches on the texts pass to what lies behind them.
 */
const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingBottom: 16, pointerEvents: 'none' },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  logo: { width: 24, height: 24 },
  buttons: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    // Closer to the texts than the header's edge is.
    marginTop: -4,
    marginHorizontal: 16,
    marginBottom: 16,
  },
});
