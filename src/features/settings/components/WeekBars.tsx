/*
 * Draws a column for each week in the training statistics of the store, with the minutes above the
 * bar and the week below it. The bars are scaled against the highest week, and a screen reader
 * gets one sentence per column.
 */
import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { GrowingBar } from '@/ui/charts/GrowingBar';
import { ScalingText } from '@/ui/text/ScalingText';
import { barHeight, TALLEST_BAR } from '../profileFacts';

/** The minutes trained in each of the last weeks. The bars grow one after the other. */
export function WeekBars() {
  const minutes = useAppSelector((state) => state.home.trainingStats.minutes);
  // Nothing is drawn until the statistics are there.
  if (!minutes?.weeks) return null;
  return (
    <View style={styles.chart}>
      {minutes.weeks.map(({ week, value }, index) => (
        <View
          key={week}
          accessible
          role="img"
          aria-label={strings('settings.minutes_in_week', { week, minutes: value })}
          style={styles.column}
        >
          <ScalingText variant="smallLabel">{value}</ScalingText>
          <GrowingBar
            height={barHeight(value, minutes.max_week)}
            fullHeight={TALLEST_BAR}
            order={index}
            style={styles.bar}
          />
          <ScalingText size={10} color={brand.colors.light_text}>
            {week}
          </ScalingText>
        </View>
      ))}
    </View>
  );
}

/**
 * The 42 above the tallest bar is for the two texts and the two gaps of 4, which leaves 34 for the
 * texts. Columns are filled from the bottom, so the bars share a base line.
 */
const styles = StyleSheet.create({
  chart: { height: TALLEST_BAR + 42, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  bar: { alignSelf: 'stretch', marginHorizontal: 6 },
});
