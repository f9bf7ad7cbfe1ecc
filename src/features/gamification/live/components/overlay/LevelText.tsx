/*
 * Plays a level change on one number: the old level shrinks away, and the new one springs up in
 * its place. A timer swaps the number, while a single animated value drives both size and opacity.
 * With reduced motion the new level stands there right after mounting.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { brand } from '@/config/style';
import { nativeDriver } from '@/ui/motion/nativeDriver';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { ScalingText } from '@/ui/text/ScalingText';

const [WAIT_MS, SHRINK_MS] = [500, 300];

/** The level that the member has left, which makes room for the one that they have reached. */
export function LevelText({ level }: { level: number }) {
  const [size] = useState(() => new Animated.Value(1));
  const [isReached, setIsReached] = useState(false);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return setIsReached(true);
    const away = { toValue: 0, delay: WAIT_MS, duration: SHRINK_MS, useNativeDriver: nativeDriver };
    const back = { toValue: 1, speed: 8, bounciness: 20, useNativeDriver: nativeDriver };
    const change = Animated.sequence([Animated.timing(size, away), Animated.spring(size, back)]);
    change.start();
    // At 500 + 300 = 800 ms the value has come down to 0, so a 7 turns into an 8 while nothing can
    // be seen.
    const timer = setTimeout(() => setIsReached(true), WAIT_MS + SHRINK_MS);
    return () => {
      change.stop();
      clearTimeout(timer);
    };
  }, [size, isStill]);

  return (
    <Animated.View style={{ opacity: size, transform: [{ scale: size }] }}>
      <ScalingText variant="header" size={35} color={brand.colors.white}>
        {isReached ? level : level - 1}
      </ScalingText>
    </Animated.View>
  );
}
