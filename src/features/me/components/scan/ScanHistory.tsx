/*
 * Reads the stored history, turns it into past scans and shows them as a plot with a legend. The
 * plot works in pixels, so it is drawn in a second pass, once the layout has reported a width.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { Text } from '@/ui/text/Text';
import { historyLines, pastScans } from '../../scan';
import { HistoryLines, PLOT_HEIGHT } from './HistoryLines';
import { ScanSection } from './ScanSection';

/** How the member's scans compare, whichever of them is open. */
export function ScanHistory() {
  const scans = pastScans(useAppSelector((state) => state.home.statHistory));
  // Zero stands for not yet measured. A later layout, such as after a rotation, sets a new width
  // and the plot is worked out again.
  const [width, setWidth] = useState(0);
  // Comes after the hooks, which have to run in the same order on every render. It also spares the
  // plot an empty list, for which it has no scale.
  if (scans.length === 0) return null;
  return (
    <ScanSection name="body_composition_history">
      <View style={styles.plot} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 ? <HistoryLines scans={scans} width={width} /> : null}
      </View>
      <View style={styles.legend}>
        {historyLines.map(({ name, color }) => (
          <View key={name} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text size={12}>{strings(name)}</Text>
          </View>
        ))}
      </View>
    </ScanSection>
  );
}

/**
 * The height is fixed from the start, so the legend does not jump when the lines appear.
 */
const styles = StyleSheet.create({
  plot: { height: PLOT_HEIGHT },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
