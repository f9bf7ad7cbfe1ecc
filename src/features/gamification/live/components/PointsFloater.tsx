/*
 * Plays one flight: sparks first, then a capsule with the points that rises, stays and fades. All
 * of it derives from a single clock in milliseconds, and a timer of the same length removes the
 * view at the end. It plays once for each mount: other points change the text but do not restart
 * it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { countText } from '@/i18n/unitTexts';
import { useSpoken } from '@/platform/useSpoken';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { nativeDriver } from '@/ui/motion/nativeDriver';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { ParticleBurst } from './ParticleBurst';

const GONE_MS = 2200;

/** Points that rise from the foot of the screen after a burst of sparks, and fade. Touches go through to what is below. */
export function PointsFloater({ points }: { points: number }) {
  const [time] = useState(() => new Animated.Value(0));
  const [isGone, setIsGone] = useState(false);
  // Takes away the sparks and the rise, but leaves the fade.
  const isStill = useReducedMotion();
  const text = countText('gamification.x_points', points);
  const spoken = useSpoken(text);

  useEffect(() => {
    // Linear, and with the target equal to the duration, so the value is the time passed: 1000
    // after one second. The ranges below and ParticleBurst rely on this.
    const timing = { toValue: GONE_MS, duration: GONE_MS, easing: Easing.linear, useNativeDriver: nativeDriver };
    const flight = Animated.timing(time, timing);
    flight.start();
    const end = setTimeout(() => setIsGone(true), GONE_MS);
    return () => {
      flight.stop();
      clearTimeout(end);
    };
  }, [time]);

  if (isGone) return null;
  // Hidden up to 600, while the sparks fly, then half visible at 800 and fully from 1000 to 1800.
  const opacity = time.interpolate({ inputRange: [600, 1000, 1800, GONE_MS], outputRange: [0, 1, 1, 0] });
  // Starts 75 too low, is halfway at 1000 and arrives at 1400. Unclamped it would climb on past
  // its place, to 37.5 above it at 1800.
  const rise = time.interpolate({ inputRange: [600, 1400], outputRange: [75, 0], extrapolate: 'clamp' });
  return (
    <View style={styles.layer}>
      {isStill ? null : <ParticleBurst time={time} />}
      <Animated.View
        {...spoken}
        role="status"
        style={[styles.capsule, { opacity, transform: [{ translateY: isStill ? 0 : rise }] }]}
      >
        <Picture name="star" size={18} />
        <Text variant="header" color={brand.colors.white}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: 0,
    // Over the tab bar: above it stands the entry that has earned them.
    bottom: SafeAreaInsets.insetsBottom + 12,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  capsule: {
    ...brand.styles.shadow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.dark_background,
  },
});
