/*
 * Lays out labelled figures in wrapping columns with a thin divider below them. Labels serve as
 * keys, so they must differ within one set.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import type { Figure } from '../../workoutPage';

export function RecordedValues({ values }: { values: Figure[] }) {
  // Returns before the divider too, so that no stray line is left when there is nothing to show.
  if (values.length === 0) return null;
  return (
    <>
      <View style={styles.values}>
        {values.map(({ label, value }) => (
          <View key={label} accessible style={styles.value}>
            <Text variant="smallBody" align="center" color={brand.colors.light_text}>
              {label}
            </Text>
            <Text variant="header" align="center">
              {value}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.divider} />
    </>
  );
}

/**
 * Three columns need 3 × 112 + 2 × 8 = 352, and with the padding of 12 on both sides 376. A
 * narrower container wraps to two, which then grow to fill the row.
 */
const styles = StyleSheet.create({
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, columnGap: 8, padding: 12 },
  // Equal columns: three on most phones, two on narrow ones.
  value: { flexBasis: 112, flexGrow: 1, gap: 2 },
  divider: {
    height: 1,
    marginHorizontal: 60,
    marginVertical: 8,
    backgroundColor: brand.colors.light_text,
    opacity: 0.3,
  },
});
