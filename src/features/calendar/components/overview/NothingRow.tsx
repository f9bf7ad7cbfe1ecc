/*
 * Lays a picture and the given text side by side in a card, both in the light text colour.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** Stands under the title of a section that is empty. */
export function NothingRow({ text }: { text: string }) {
  return (
    <Card style={styles.row}>
      <Picture name="tabbar_bookings" size={28} color={brand.colors.light_text} />
      <Text color={brand.colors.light_text} style={styles.text}>
        {text}
      </Text>
    </Card>
  );
}

/**
 * The text takes the width left by the picture and the gap, so a long one wraps inside the card.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 8,
  },
  text: { flex: 1 },
});
