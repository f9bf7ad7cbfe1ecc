/*
 * Draws a product as a large card with a picture, a title, a short pitch and either facts or
 * details of the coach. The type given by the list picks between the two: 'ptonline' brings the
 * portrait and CourseCoach and opens its own page, anything else brings the facts and opens the
 * ordinary product page. What is visible on the card is also gathered into one label, because the
 * card is pressed as a whole.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { QN, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ImageName } from '@/resources/__base/style';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';
import { courseDates, plainText, priceText, timeToStart } from '../productFacts';
import { coachOf } from '../storeItem';
import { CourseCoach } from './CourseCoach';
import { TimeToStartView } from './TimeToStartView';

interface Props {
  product: ProductRecord;
  /** The kind of the list that it stands in. Online personal training has a page and a card of its own. */
  type?: string;
  /**
   * Left out, the card takes its width from style or from its surroundings.
   */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** The facts under a course, leaving out what there is nothing to say about. */
function courseFacts(product: ProductRecord): { icon: ImageName; text: string }[] {
  // The fallback text steps in when the joined names come out empty, so a course without
  // prerequisites still says something about equipment.
  const needs = joinTexts(product.prerequisites.map(({ name }) => name)) || strings('shop.no_equipment_needed');
  // This order is the order on the card. The icon doubles as the React key there, so no two facts
  // may share one. A missing level reads the entry at 0.
  const facts: { icon: ImageName; text: string | undefined }[] = [
    { icon: 'calendar', text: courseDates(product) },
    { icon: 'price', text: priceText(product) },
    { icon: 'level', text: isWL(QN) ? '' : strings('shop.product_level_values')[product.level ?? 0] },
    { icon: 'equipment', text: isWL(TORVANE) || isWL(QN) ? '' : needs },
  ];
  // Drops the blank entries and at the same time narrows the type from an optional text to a
  // string. A course without a price text, for example, ends up with three facts instead of four
  // at most.
  return facts.flatMap(({ icon, text }) => (text ? { icon, text } : []));
}

/** What lies on its picture, for a screen reader. */
function startText({ start_date, end_date }: ProductRecord, now: number): string {
  // Without a start date there is nothing to compute, and the empty object leaves both values
  // undefined.
  const { countdown, status } = start_date ? timeToStart(start_date, end_date, now) : {};
  // The status becomes part of a translation key, so each value it can take needs a text under
  // "shop.".
  return joinTexts([countdown && `${strings('shop.time_info')}: ${countdown}`, status && strings(`shop.${status}`)]);
}

/** A course, or the online personal training of one coach. */
export function CourseCard({ product, type, width, style }: Props) {
  const { id, name, description, start_date, end_date } = product;
  const isOnline = type === 'ptonline';
  const pitch = plainText(description);
  // An ordinary course shows no portrait, even if its record names a coach.
  const portrait = isOnline ? product.coach?.user.image : undefined;
  // An empty list also removes the hairline and the facts from the card's label.
  const facts = isOnline ? [] : courseFacts(product);
  // Both pages take the same id; only the route differs.
  const open = () =>
    isOnline ? ReactNavigationActions.ptOnlineProduct({ id }) : ReactNavigationActions.product({ id });
  // useNow is a hook called while the label is being put together, so it has to stay outside any
  // condition. The picture prefers header_image and turns to image when that is missing or empty.
  return (
    <Card
      padded={false}
      label={joinTexts([
        name,
        startText(product, useNow()),
        isOnline && coachOf(product),
        ...facts.map(({ text }) => text),
      ])}
      onPress={open}
      style={[width ? { width } : null, style]}
    >
      <View style={styles.picture}>
        <RemotePicture uri={product.header_image || product.image} style={styles.cover} />
        {start_date ? <TimeToStartView startDate={start_date} endDate={end_date} /> : null}
      </View>
      <View style={styles.body}>
        <View style={styles.heading}>
          <Text variant={isOnline ? 'h3' : 'h4'} numberOfLines={isOnline ? 2 : 3} style={styles.name}>
            {name}
          </Text>
          {portrait ? <Avatar uri={portrait} size={120} style={styles.portrait} /> : null}
        </View>
        {pitch ? (
          <Text color={brand.colors.light_text} numberOfLines={3}>
            {pitch}
          </Text>
        ) : null}
        {isOnline ? <CourseCoach product={product} /> : null}
        {facts.length > 0 ? (
          <>
            <Hairline />
            <View style={styles.facts}>
              {facts.map(({ icon, text }) => (
                <View key={icon} style={styles.fact}>
                  <Picture name={icon} size={16} color={brand.colors.highlight} />
                  <Text variant="smallBody" numberOfLines={2} style={styles.factText}>
                    {text}
                  </Text>
                </View>
              ))}
            </View>
          </>
        ) : null}
      </View>
    </Card>
  );
}

/**
 * The cover fills the whole picture area, and the time to start is drawn after it, hence on top,
 * held at the lower edge by flex-end. A fact starts at half the row and may grow to all of it,
 * where its text shrinks and wraps.
 */
const styles = StyleSheet.create({
  picture: { height: 200, justifyContent: 'flex-end', padding: 12, backgroundColor: brand.colors.dark_background },
  cover: StyleSheet.absoluteFill,
  body: { flexGrow: 1, gap: 8, padding: 16 },
  heading: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  // Half of it lies on the picture.
  portrait: { marginTop: -66, borderWidth: 2, borderColor: brand.colors.white },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  // Two to a row, unless a text needs more.
  fact: { minWidth: '50%', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  factText: { flexShrink: 1 },
});
