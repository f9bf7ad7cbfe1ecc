/*
 * Sets a card's title in the font of its variant, with the date after it if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import { type CardVariant, cardLooks } from './cardLooks';

export function CardTitle({ variant, title, date }: { variant: CardVariant; title: string; date?: string }) {
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[cardLooks[variant].title, styles.title]}>
        {title}
      </Text>
      {date ? (
        <Text size={12} color={brand.colors.light_text}>
          {date}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The title gives way and is cut to one line, so that a long one does not push the date out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
