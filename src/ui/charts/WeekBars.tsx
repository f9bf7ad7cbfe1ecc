import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ScalingText } from '../text/ScalingText';
import { Text } from '../text/Text';
import { barHeight } from './barHeight';
import { useGrowth } from './useGrowth';

interface Props {
  weeks: readonly { week: number | string; value: number }[];
  /** The minutes of a bar of full height. */
  max_week: number;
}

const FULL_HEIGHT = 100;

/** The minutes trained in each of the last weeks. The bars grow one after the other. */
export function WeekBars({ weeks, max_week }: Props) {
  if (weeks.every(({ value }) => !value)) {
    return (
      <Text align="center" color={brand.colors.light_text}>
        {strings('statistics.nothing_in_period')}
      </Text>
    );
  }
  return (
    <View style={styles.block}>
      <View style={styles.chart}>
        {weeks.map(({ week, value }, order) => (
          <View
            key={week}
            accessible
            role="img"
            aria-label={strings('kit.minutes_in_week', { week, minutes: value })}
            style={styles.column}
          >
            <ScalingText variant="smallLabel">{value}</ScalingText>
            <GrowingBar height={barHeight(value, max_week, FULL_HEIGHT)} order={order} />
            <ScalingText size={10} color={brand.colors.light_text}>
              {week}
            </ScalingText>
          </View>
        ))}
      </View>
      <Text align="center" color={brand.colors.light_text}>
        {strings('social.stats.minutes_per_week')}
      </Text>
    </View>
  );
}

function GrowingBar({ height, order }: { height: number; order: number }) {
  const grown = useGrowth(height, { delay: 200 + order * 100 });
  const { start, end } = brand.colors.gradients.stats;
  return (
    <Animated.View style={[styles.bar, { height: grown }]}>
      <LinearGradient colors={[start, end]} style={styles.gradient} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  chart: { height: FULL_HEIGHT + 42, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  bar: { width: '66%', maxWidth: 28, justifyContent: 'flex-end', borderRadius: 4, overflow: 'hidden' },
  // Equally tall in every bar, so a low one shows only its foot.
  gradient: { height: FULL_HEIGHT, flexShrink: 0 },
});
