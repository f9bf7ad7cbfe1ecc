/*
 * Turns one section of a storefront into a banner, a carousel or a shelf of cards, going by the
 * section's type. Banners and shelves share openAll, which opens the list behind the row, while a
 * carousel page opens its own product. A section that fits none of the three renders null. Banner
 * and Featured both build on TintedCard and give it one joined label for their separate texts.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StorefrontItem, StorefrontSection } from '@/api/shop/storefrontRecords';
import { brand } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Carousel } from '@/ui/lists/Carousel';
import { Shelf } from '@/ui/lists/Shelf';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { TintedCard } from '../TintedCard';
import { ItemCard } from './ItemCard';

const { white, primary, onPrimary, light_text } = brand.colors;

/** Of the first row. */
export const CAROUSEL_HEIGHT = 260;

/**
 * The product kinds that a category row may show. A kind left out here makes the whole row
 * disappear, even when it has products.
 */
const SHELVES = ['course', 'ptonline', 'workout', 'program'];

/** One row of a storefront page. A kind that this version does not know takes no room. */
export function StorefrontRow({ row }: { row: StorefrontSection }) {
  // Both hooks stand above the early returns because React needs the same hooks in the same order
  // on each render, whatever type the row has.
  const { width } = useWindowDimensions();
  const textScale = useTextScale();
  const { id, type, title, product_type, products } = row;
  // The row's product_type travels on as type; the row's own type, such as banner, only picks the
  // layout here.
  const openAll = () => ReactNavigationActions.productType({ id, title, type: product_type });

  if (type === 'banner') return <Banner row={row} onPress={openAll} />;
  if (type === 'carousel') {
    return (
      <Carousel
        data={products.products}
        keyExtractor={(item) => String(item.id)}
        renderPage={(item) => <Featured item={item} />}
        style={{ height: CAROUSEL_HEIGHT * textScale }}
      />
    );
  }
  // An empty shelf is not dropped here: Shelf gets keepsHeading for each kind but ptonline, so the
  // heading can still lead to the full list.
  if (type !== 'category' || !SHELVES.includes(product_type)) return null;
  // Four fifths of the window, up to 340: a width of 360 gives 288, while 430 would give 344 and
  // is held at 340. Shelf and ItemCard must get the same number.
  const cardWidth = Math.min(width * 0.8, 340);
  return (
    <Shelf
      title={title}
      more={strings('discover.see_all')}
      onOpen={openAll}
      data={products.products}
      keyExtractor={(item) => String(item.id)}
      cardWidth={cardWidth}
      renderCard={(item) => <ItemCard item={item} kind={product_type} style={{ width: cardWidth }} />}
      keepsHeading={product_type !== 'ptonline'}
    />
  );
}

/** A page of the carousel. */
function Featured({ item: { id, name, type, image } }: { item: StorefrontItem }) {
  // A type without a translation is shown as it came, so the label and the caption have a text for
  // it.
  const kind = findString(`shop.product_type.${type}`) ?? type;
  return (
    <TintedCard
      label={joinTexts([strings('discover.featured'), name, kind])}
      picture={image}
      onPress={() => ReactNavigationActions.product({ id })}
      style={styles.featured}
    >
      <ShadedTexts style={[styles.texts, styles.aboveDots]}>
        <Text variant="h8" onPicture style={styles.capitals}>
          {kind}
        </Text>
        <Text variant="h2" onPicture numberOfLines={2}>
          {name}
        </Text>
      </ShadedTexts>
      <Text variant="h8" color={onPrimary} style={styles.badge}>
        {strings('discover.featured')}
      </Text>
    </TintedCard>
  );
}

/** Leads to all of a row. What has a lot to say says it under the picture. */
function Banner({ row, onPress }: { row: StorefrontSection; onPress: () => void }) {
  const { title, small_title, short_description, full_description, header } = row;
  // The full description is not printed here; its presence alone picks the look. With one, the
  // texts stand on a white caption in the taller card; with none or an empty one, they lie shaded
  // on the picture.
  const isLong = !!full_description;
  const quiet = isLong ? light_text : undefined;
  const texts = (
    <>
      {small_title ? (
        <Text variant="h8" onPicture={!isLong} color={quiet} style={styles.capitals}>
          {small_title}
        </Text>
      ) : null}
      <Text variant="h2" onPicture={!isLong}>
        {title}
      </Text>
      {short_description ? (
        <Text onPicture={!isLong} color={quiet}>
          {short_description}
        </Text>
      ) : null}
    </>
  );
  return (
    <TintedCard
      label={joinTexts([small_title, title, short_description])}
      picture={header}
      onPress={onPress}
      style={[styles.banner, isLong && styles.longBanner]}
    >
      {isLong ? (
        <View style={[styles.texts, styles.caption]}>{texts}</View>
      ) : (
        <ShadedTexts style={styles.texts}>{texts}</ShadedTexts>
      )}
    </TintedCard>
  );
}

/**
 * Later styles win in the arrays above: longBanner raises the height from 340 to 360, and
 * aboveDots widens only the bottom padding from 16 to 28.
 */
const styles = StyleSheet.create({
  featured: { height: 248, marginHorizontal: 16 },
  texts: { gap: 4, padding: 16 },
  aboveDots: { paddingBottom: 28 },
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    overflow: 'hidden',
    textTransform: 'uppercase',
    backgroundColor: primary,
  },
  capitals: { textTransform: 'uppercase' },
  banner: { height: 340, marginHorizontal: 16 },
  longBanner: { height: 360 },
  caption: { backgroundColor: white },
});
