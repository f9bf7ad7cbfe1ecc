/*
 * Draws a product as a card with its picture, texts and, at times, a badge in the corner; a tap
 * opens the product. The same facts feed both the visible texts and the spoken label, so a change
 * to one usually calls for a change to the other. Cards in a row line up because each one looks at
 * the others through `row` and reserves lines that it does not itself need.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { FENDRA, MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { infoLine, pictureUrl } from '../productFacts';
import { ShopTag } from './ShopTag';
import { Slogan } from './Slogan';
import { TintedCard } from './TintedCard';

interface Props {
  product: ProductRecord;
  /** Where all products come from the same channel. */
  hideShopTag?: boolean;
  /** What stands in the same row, with this one: each card keeps room for the lines of the others. */
  row?: readonly ProductRecord[];
  /**
   * Applied after the default size, so a width or height given here wins. Slogan receives it too.
   */
  style?: StyleProp<ViewStyle>;
}

const { white, highlight, text } = brand.colors;

/** What stands out about the product. Each edition points out one thing, or nothing. */
function badgeOf(product: ProductRecord): { text: string; isNew?: boolean } | undefined {
  // This edition returns at once, so a free product gets no badge there.
  if (isWL(FENDRA)) return product.new ? { text: strings('shop.product_new'), isNew: true } : undefined;
  // One edition never marks free products. A product without billing_info counts as not free.
  const isIncluded = product.billing_info?.type === 'free' && !isWL(MARVO);
  return isIncluded ? { text: strings('shop.product_free') } : undefined;
}

/**
 * Tells whether a product needs the info line at all: for its text, for the equipment icon or for
 * both.
 */
const hasFacts = (product: ProductRecord) => !!infoLine(product) || product.prerequisites.length > 0;

export function ProductCard({ product, hideShopTag, row = [], style }: Props) {
  const { id, name, slogan, prerequisites, shop } = product;
  const info = infoLine(product);
  const badge = badgeOf(product);
  // Hiding the tag also takes the channel's name out of the spoken label, and gives the product's
  // name a second line.
  const channel = hideShopTag ? undefined : shop;
  const mark = badge ? (
    <View style={[styles.badge, badge.isNew && styles.new]}>
      <Text variant="h8" color={badge.isNew ? white : text.dark} numberOfLines={1}>
        {badge.text}
      </Text>
    </View>
  ) : null;
  // The info line is drawn as soon as one product of the row has facts, and the product itself is
  // put in front so that a card without a row works too. If only a neighbour has facts, this card
  // draws a single space, which keeps the line's height. An info of '30 min' becomes '30 min ·'
  // when the equipment icon follows; with equipment alone, the space stands before the icon.
  return (
    <TintedCard
      label={joinTexts([
        name,
        channel?.name,
        badge?.text,
        slogan,
        info,
        prerequisites.length > 0 && strings('shop.equipment'),
      ])}
      picture={pictureUrl(product.header_image)}
      onPress={() => ReactNavigationActions.product({ id })}
      style={[styles.size, style]}
    >
      <ShadedTexts style={styles.texts}>
        {channel ? <ShopTag shop={channel} /> : null}
        <Text variant="header" onPicture numberOfLines={hideShopTag ? 2 : 1}>
          {name}
        </Text>
        <Slogan text={slogan} row={row.map((one) => one.slogan)} cardStyle={style} />
        {[product, ...row].some(hasFacts) ? (
          <View style={styles.info}>
            <Text variant="tabText" onPicture numberOfLines={1} style={styles.infoText}>
              {prerequisites.length > 0 && info ? `${info} ·` : info || ' '}
            </Text>
            {prerequisites.length > 0 ? <Picture name="equipment" size={14} color={white} /> : null}
          </View>
        ) : null}
      </ShadedTexts>
      {mark}
    </TintedCard>
  );
}

/**
 * The 100 by 100 is a fallback for callers that give no size.
 */
const styles = StyleSheet.create({
  size: { width: 100, height: 100 },
  texts: { gap: 4, padding: 12 },
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: brand.pillRadius,
    backgroundColor: white,
    // On a white photo.
    boxShadow: '0 0 4px #00000059',
  },
  new: { backgroundColor: highlight },
  info: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  infoText: { flexShrink: 1 },
});
