/*
 * Lays out the member's shops as a shelf of wide coloured cards. The list comes from the store and
 * the card width from the window, and the same width goes to both the shelf and its cards so that
 * they agree. A tap opens the shop, while a long press opens a menu from which it can be
 * unfollowed. Each card keeps its own menu state, so opening one menu leaves the others closed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { removeShop } from '@/store/shop/channels/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Shelf } from '@/ui/lists/Shelf';
import { Picture } from '@/ui/Picture';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';

/** The channels that the member has pinned. */
export function Channels() {
  const { width } = useWindowDimensions();
  const shops = useAppSelector(({ shop }) => shop.userShops);
  // A single card leaves 32 points of the window free, several leave 64. In a window of 390 points
  // that makes 358 for one shop and 326 for two or more.
  const cardWidth = width - (shops.length > 1 ? 64 : 32);
  return (
    <Shelf
      data={shops}
      keyExtractor={({ id }) => String(id)}
      cardWidth={cardWidth}
      renderCard={(shop) => <ChannelCard shop={shop} width={cardWidth} />}
    />
  );
}

/**
 * The menu is a sibling of the touchable, not a child, so presses in it do not count as presses on
 * the card.
 */
function ChannelCard({ shop: { id, name, logo, colors }, width }: { shop: ShopRecord; width: number }) {
  const dispatch = useAppDispatch();
  const [menuShown, setMenuShown] = useState(false);
  // Grows with the text scale so that larger texts still fit: a scale of 1.5 gives 150.
  const height = 100 * useTextScale();
  // A missing or white accent becomes light grey. The pattern takes the short and the long form in
  // either case, so '#FFF' and '#ffffff' are both replaced, while '#FFFFFE' is kept.
  const accent =
    !colors?.accent || /^#fff(fff)?$/i.test(colors.accent) ? brand.colors.discover.lightGrey : colors.accent;
  // The shop's text colour counts only together with an accent, as it is meant to be read on that.
  // If either is missing or empty, the text is dark.
  const ink = (colors?.accent && colors.accent_text) || brand.colors.text.dark;
  const showMenu = () => setMenuShown(true);
  return (
    <>
      <Touchable
        label={joinTexts([strings('discover.saved_channel'), name])}
        pressedOpacity={0.8}
        onPress={() => ReactNavigationActions.shop({ id })}
        onLongPress={showMenu}
        longPressLabel={strings('kit.menu')}
        style={[styles.card, { width, height, backgroundColor: accent }]}
      >
        <LinearGradient
          colors={['#FFFFFF00', '#FFFFFF26']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <Text variant="h8" color={ink} style={styles.capitals}>
          {strings('discover.saved_channel')}
        </Text>
        <View style={styles.row}>
          {logo ? (
            <View style={[styles.disc, { backgroundColor: colors?.logo_background }]}>
              <RemotePicture uri={logo} fit="contain" style={styles.logo} />
            </View>
          ) : null}
          <Text variant="h4" color={ink} numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Picture name="arrow_right" size={20} color={ink} />
        </View>
      </Touchable>
      <BottomMenu
        title={name}
        menu={[{ title: strings('social.unfollow'), action: () => void dispatch(removeShop(id)) }]}
        display={menuShown}
        onCloseCB={() => setMenuShown(false)}
      />
    </>
  );
}

/**
 * `overflow: 'hidden'` cuts the gradient, which fills the whole card, to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 20,
    borderRadius: brand.radius,
    overflow: 'hidden',
  },
  capitals: { textTransform: 'uppercase' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: brand.colors.white,
  },
  logo: { width: 26, height: 26 },
  name: { flex: 1 },
});
