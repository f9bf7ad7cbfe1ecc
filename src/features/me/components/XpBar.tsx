/*
 * Turns points into a share of the level and draws it as a filled track with a percentage. The
 * number follows a new value at once, while the fill springs after it or, with reduced motion,
 * jumps.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { percentText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { ScalingText } from '@/ui/text/ScalingText';

/** How far the member has come towards the next level. It springs to a new value. */
export function XpBar({ current = 0, needed = 0 }: { current?: number; needed?: number }) {
  // A need of 0 would divide by zero, so it counts as an empty bar. 50 of 200 gives 0.25, and 250
  // of 200 stays at 1.
  const share = needed > 0 ? clamp(current / needed, 0, 1) : 0;
  // Made once and kept, starting at the first share, so the bar does not fill up from zero when it
  // appears.
  const [filled] = useState(() => new Animated.Value(share));
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    if (reducedMotion) return filled.setValue(share);
    // The native driver cannot animate a width, so this runs in JavaScript.
    const spring = Animated.spring(filled, { toValue: share, useNativeDriver: false });
    spring.start();
    // Stops the old spring before a newer share starts its own, and when the bar goes away.
    return () => spring.stop();
  }, [filled, share, reducedMotion]);

  const percent = Math.round(100 * share);
  // A short fill has no room for the text: 10 of 200 is 0.05, so 5% stands beside it, while 25%
  // stands inside at its right end.
  const isInside = share >= 0.15;
  const figure = (
    <ScalingText variant="h8" color={isInside ? brand.colors.onPrimary : undefined} style={styles.figure}>
      {percentText(percent)}
    </ScalingText>
  );

  return (
    <View role="progressbar" aria-label={strings('zezo.xp')} aria-valuenow={percent} style={styles.track}>
      <Animated.View
        style={[styles.fill, { width: filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) }]}
      >
        {isInside ? figure : null}
      </Animated.View>
      {isInside ? null : figure}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 18,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: `${brand.colors.highlight}40`,
  },
  fill: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: 9,
    backgroundColor: brand.colors.highlight,
  },
  figure: { marginHorizontal: 5 },
});
