import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import type { Figure } from '../../workoutPage';

export function RecordedValues({ values }: { values: Figure[] }) {
  if (values.length === 0) return null;
  return (
    <>
      <View style={styles.values}>
        {values.map(({ label, value }) => (
          <View key={label} accessible style={styles.value}>
            <Text variant="smallBody" color={brand.colors.light_text}>
              {label}
            </Text>
            <Text variant="header">{value}</Text>
          </View>
        ))}
      </View>
      <View style={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({
  values: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 16, padding: 12 },
  value: { minWidth: '30%', alignItems: 'center', gap: 2, paddingHorizontal: 6 },
  divider: {
    height: 1,
    marginHorizontal: 60,
    marginVertical: 8,
    backgroundColor: brand.colors.light_text,
    opacity: 0.3,
  },
});
