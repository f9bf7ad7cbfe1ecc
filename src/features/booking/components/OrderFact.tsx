/*
 * Draws one fact of an order as a row: an icon, and beside it a title with optional lighter lines.
 */
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  icon: ImageName;
  title: string;
  /** Below it, in smaller letters. Empty ones are left out. */
  lines?: readonly (string | undefined)[];
}

/** When, what or with whom, behind its icon. */
export function OrderFact({ icon, title, lines = [] }: Props) {
  // The text of a line is also its React key, so the lines of one fact have to differ from each
  // other.
  return (
    <View style={styles.fact}>
      <Picture name={icon} size={24} color={brand.colors.primary} />
      <View style={styles.texts}>
        <Text variant="header">{title}</Text>
        {lines.map((line) =>
          line ? (
            <Text key={line} color={brand.colors.light_text}>
              {line}
            </Text>
          ) : null,
        )}
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, so a long title wraps beside it.
 */
const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
