/*
 * Draws a shop as a card with its header picture, icon, name and tagline; a tap opens the shop. In
 * a row, the taglines of all its shops go to Slogan along with this card's own, so that it can
 * reserve the same room on each card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { Slogan } from './Slogan';
import { TintedCard } from './TintedCard';

interface Props {
  shop: ShopRecord;
  /** What stands in the same row, with this one: each card keeps room for the lines of the others. */
  row?: readonly ShopRecord[];
  /**
   * Comes after the default height of 220 and can replace it. The width is left to the caller or
   * the layout.
   */
  style?: StyleProp<ViewStyle>;
}

/** A channel, which a tap opens. */
export function ShopCard({ shop, row = [], style }: Props) {
  const { id, name, tagline, icon, header, background_gradient } = shop;
  // The disc is drawn only for a shop with an icon. Without a gradient it has no colour, and the
  // icon stands directly on the picture.
  return (
    <TintedCard
      label={joinTexts([name, tagline])}
      picture={header}
      onPress={() => ReactNavigationActions.shop({ id })}
      style={[styles.card, style]}
    >
      <ShadedTexts style={styles.texts}>
        <View style={styles.row}>
          {icon ? (
            <View style={[styles.disc, { backgroundColor: background_gradient?.top_color }]}>
              <RemotePicture uri={icon} fit="contain" style={styles.icon} />
            </View>
          ) : null}
          <Text variant="header" onPicture numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        <Slogan text={tagline} row={row.map((one) => one.tagline)} cardStyle={style} />
      </ShadedTexts>
    </TintedCard>
  );
}

/**
 * The radius of 16 is half of 32, which makes the disc round. An icon 21 wide and high has a
 * diagonal of about 30, so even its corners stay inside.
 */
const styles = StyleSheet.create({
  card: { height: 220 },
  texts: { gap: 4, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  icon: { width: 21, height: 21 },
  name: { flexShrink: 1 },
});
