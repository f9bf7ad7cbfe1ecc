/*
 * Draws a product as a picture card with its name, up to two lines of facts and sometimes a badge.
 * The texts depend on a kind, which the caller may set apart from the product's own, and on the
 * current time for the start of a course. `textsOf` picks them, and the same result feeds both the
 * visible texts and the label for screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';
import {
  coachOf,
  equipmentOf,
  kindOf,
  levelOf,
  minutesOf,
  pictureOf,
  type StoreItem,
  shopOf,
  startOf,
  weeksOf,
} from '../../storeItem';
import { TintedCard } from '../TintedCard';

const { primary, onPrimary } = brand.colors;

/** What stands over the name, and the lines under it, by the kind of product. */
function textsOf(item: StoreItem, kind: string, now: number): { badge?: string; lines: string[] } {
  const needs = equipmentOf(item);
  // A course uses the badge for its start, so its weeks move into the second line.
  if (kind === 'course') {
    return {
      badge: startOf(item, now),
      lines: [shopOf(item), joinTexts([weeksOf(item), needs, levelOf(item)], ' • ')],
    };
  }
  if (kind === 'program' || kind === 'ptonline') {
    return { badge: weeksOf(item), lines: [coachOf(item), joinTexts([levelOf(item), needs], ' • ')] };
  }
  if (kind === 'workout') return { lines: [coachOf(item), joinTexts([minutesOf(item), needs], ' • ')] };
  // Other kinds have no badge. A missing slogan becomes an empty string, which is filtered out
  // before the lines are drawn.
  return { lines: [item.slogan ?? '', joinTexts([weeksOf(item), minutesOf(item)], ' • ')] };
}

interface Props {
  item: StoreItem;
  /** The kind whose texts it shows: its own, unless its list is about another. */
  kind?: string;
  style?: StyleProp<ViewStyle>;
}

/** A product in the discover pages. A tap opens its page. */
export function ItemCard({ item, kind = kindOf(item), style }: Props) {
  const { id, name } = item;
  const { badge, lines } = textsOf(item, kind, useNow());
  // Either kind is enough: a `ptonline` product in a list about courses, or another product in a
  // list about `ptonline`, opens the `ptonline` product page.
  const open = () =>
    [kind, kindOf(item)].includes('ptonline')
      ? ReactNavigationActions.ptOnlineProduct({ id })
      : ReactNavigationActions.product({ id });
  return (
    <TintedCard
      label={joinTexts([name, badge, ...lines])}
      picture={pictureOf(item)}
      onPress={open}
      style={[styles.card, style]}
    >
      <ShadedTexts style={styles.texts}>
        <Text variant="h3" onPicture numberOfLines={2}>
          {name}
        </Text>
        {lines.filter(Boolean).map((line) => (
          <Text key={line} onPicture numberOfLines={2}>
            {line}
          </Text>
        ))}
      </ShadedTexts>
      {badge ? (
        <View style={styles.badge}>
          <Text variant="h8" color={onPrimary} style={styles.capitals}>
            {badge}
          </Text>
        </View>
      ) : null}
    </TintedCard>
  );
}

/**
 * The height is a default that the caller's `style` can replace. `TintedCard` multiplies it by the
 * text scale, so 240 becomes 360 at 1.5.
 */
const styles = StyleSheet.create({
  card: { height: 240 },
  texts: { gap: 4, padding: 16 },
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    backgroundColor: primary,
  },
  capitals: { textTransform: 'uppercase' },
});
