import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { ScalingText } from '@/ui/text/ScalingText';
import { barHeight, TALLEST_BAR } from '../profileFacts';

function Bar({ target, delay }: { target: number; delay: number }) {
  const [height] = useState(() => new Animated.Value(0));
  const reducedMotion = useReducedMotion();
  const { start, end } = brand.colors.gradients.stats;

  useEffect(() => {
    if (reducedMotion) return height.setValue(target);
    const easing = Easing.elastic(1);
    const growth = Animated.timing(height, { toValue: target, duration: 600, delay, easing, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [height, target, delay, reducedMotion]);

  return (
    <Animated.View style={[styles.bar, { height }]}>
      <LinearGradient colors={[start, end]} style={styles.gradient} />
    </Animated.View>
  );
}

/** The minutes trained in each of the last weeks. The bars grow one after the other. */
export function WeekBars() {
  const minutes = useAppSelector((state) => state.home.trainingStats.minutes);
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
          <Bar target={barHeight(value, minutes.max_week)} delay={200 + 100 * index} />
          <ScalingText size={10} color={brand.colors.light_text}>
            {week}
          </ScalingText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: TALLEST_BAR + 42, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  bar: { alignSelf: 'stretch', justifyContent: 'flex-end', marginHorizontal: 6, borderRadius: 4, overflow: 'hidden' },
  gradient: { height: TALLEST_BAR, flexShrink: 0 },
});
