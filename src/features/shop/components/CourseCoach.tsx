/*
 * Draws the lower part of an online training card: a row about the coach, then a grid of what is
 * included. The two parts are independent, and each disappears when the product has no data for
 * it, so the result can be empty.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Hairline } from '@/ui/layout/Hairline';
import { Text } from '@/ui/text/Text';

const { light_text } = brand.colors;

/** Who gives an online personal training, and what it includes. */
export function CourseCoach({ product: { coach, sales_texts } }: { product: ProductRecord }) {
  // Missing sales texts count as an empty list, which hides the hairline together with the grid.
  // The titles serve as keys below, so they should differ within one product.
  const included = sales_texts?.whats_included ?? [];
  return (
    <>
      {coach ? (
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text variant="smallLabel" color={light_text} style={styles.caption}>
              {strings('shop.coach')}
            </Text>
            <Text variant="h5">{displayName(coach.user)}</Text>
          </View>
          <Text variant="smallBody" color={light_text} style={styles.texts}>
            {strings('shop.coach_chat')}
          </Text>
        </View>
      ) : null}
      {included.length > 0 ? (
        <>
          <Hairline />
          <View style={styles.included}>
            {included.map(({ title, image }) => (
              <View key={title} style={styles.item}>
                <RemotePicture uri={image} fit="contain" style={styles.icon} />
                <Text variant="smallBody" style={styles.texts}>
                  {title}
                </Text>
              </View>
            ))}
          </View>
        </>
      ) : null}
    </>
  );
}

/**
 * Two items at a minimum of 45% leave room for the gap, and a third no longer fits: in a row 300
 * wide, two take 270 plus 8. A last odd item grows to the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  caption: { textTransform: 'uppercase', letterSpacing: 0.8 },
  included: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: { minWidth: '45%', flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, borderRadius: 4 },
});
