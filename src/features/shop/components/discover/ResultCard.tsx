/*
 * Picks the card for a product in a list: a course card for `ptonline`, a compact row for workouts
 * and a picture card for the rest. The choice follows the kind of the list and falls back on the
 * product's own kind when none is given.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { coachOf, equipmentOf, kindOf, levelOf, minutesOf, pictureOf } from '../../storeItem';
import { CourseCard } from '../CourseCard';
import { ItemCard } from './ItemCard';

/** A product in a list of the discover pages, by the kind that the list is about, or by its own. */
export function ResultCard({ product, type = kindOf(product) }: { product: ProductRecord; type?: string }) {
  // The list's kind decides even where the product's differs, so a program in a list of workouts
  // is drawn as a row.
  if (type === 'ptonline') return <CourseCard product={product} type="ptonline" />;
  if (type === 'workout') return <WorkoutCard product={product} />;
  // The kind is handed on, since `ItemCard` would otherwise take the product's own and show a
  // program's texts in a list of courses.
  return <ItemCard item={product} kind={type} />;
}

/** A workout as a row, with its length on its picture. */
function WorkoutCard({ product }: { product: ProductRecord }) {
  const { id, name } = product;
  // Used twice, in the label and on the picture. If it is empty, the pill is left out.
  const length = minutesOf(product);
  const facts = joinTexts([levelOf(product), equipmentOf(product)], ' • ');
  return (
    <Card
      padded={false}
      label={joinTexts([name, length, coachOf(product), facts])}
      onPress={() => ReactNavigationActions.product({ id })}
      style={styles.row}
    >
      <View>
        <RemotePicture uri={pictureOf(product)} style={styles.picture} />
        {length ? (
          <Text variant="h8" style={styles.length}>
            {length}
          </Text>
        ) : null}
      </View>
      <View style={styles.texts}>
        <Text variant="h5" numberOfLines={2}>
          {name}
        </Text>
        <Text numberOfLines={1}>{coachOf(product)}</Text>
        <Text variant="smallBody" color={brand.colors.light_text} numberOfLines={2}>
          {facts}
        </Text>
      </View>
    </Card>
  );
}

/**
 * Sets both sides of the picture, which keeps it square. Components read it only when they render,
 * after the module has been evaluated, so it can stand below them.
 */
const SIZE = 104;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: SIZE, height: SIZE, backgroundColor: brand.colors.dark_background },
  length: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: brand.pillRadius,
    overflow: 'hidden',
    backgroundColor: brand.colors.white,
  },
  texts: { flex: 1, gap: 4, paddingRight: 12 },
});
