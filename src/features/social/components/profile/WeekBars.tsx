/*
 * Draws one column per week, with the minutes above a bar and the week below it. Bar heights are
 * relative to `max_week`, and `order` passes each column's position to the bar.
 */
import { StyleSheet, View } from 'react-native';
import type { WeekStats } from '@/api/social/records';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GrowingBar } from '@/ui/charts/GrowingBar';
import { Text } from '@/ui/text/Text';

const FULL = 100;
/**
 * Keeps a short or empty week visible as a stub.
 */
const LEAST = 3;

/** The minutes that a member has trained in each of the last weeks. */
export function WeekBars({ stats: { weeks, max_week } }: { stats: WeekStats }) {
  // With `max_week` 90, a value of 45 gives 100 * 45 / 90 = 50, and a value of 0 gives the least
  // height of 3. A `max_week` of 0 is raised to 1 so that nothing is divided by zero.
  return (
    <View style={styles.chart}>
      <View style={styles.columns}>
        {weeks.map(({ week, value }, order) => (
          <View
            key={week}
            accessible
            role="img"
            aria-label={strings('feed.week_minutes', { week, minutes: value })}
            style={styles.column}
          >
            <Text size={10}>{value}</Text>
            <GrowingBar
              height={Math.max(LEAST, (FULL * value) / Math.max(max_week, 1))}
              fullHeight={FULL}
              order={order}
              style={styles.bar}
            />
            <Text size={10} color={brand.colors.light_text}>
              {week}
            </Text>
          </View>
        ))}
      </View>
      <Text align="center" color={brand.colors.light_text}>
        {strings('social.stats.minutes_per_week')}
      </Text>
    </View>
  );
}

/**
 * The columns are 136 high: 100 for a full bar and 36 for the two labels and the gaps.
 */
const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch', gap: 8, marginTop: 8 },
  columns: { height: FULL + 36, flexDirection: 'row', alignItems: 'flex-end' },
  column: { flex: 1, alignItems: 'center', gap: 3 },
  bar: { width: '62%', maxWidth: 28 },
});
