/*
 * Draws a centred, wrapping row of coloured dots with their names, one for each kind of visit.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';

/**
 * Each name is used twice, as a key of the statistics colours and as the end of a text key such as
 * `statistics.classes`, so a new kind needs both.
 */
const kinds = ['classes', 'pt_workouts', 'gym_workouts'] as const;

/** What the colours of check-ins stand for. */
export const VisitKey = () => (
  <View style={styles.key}>
    {kinds.map((kind) => (
      <View key={kind} style={styles.entry}>
        <View style={[styles.dot, { backgroundColor: brand.colors.statistics[kind] }]} />
        <Text size={12}>{strings(`statistics.${kind}`)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  key: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
