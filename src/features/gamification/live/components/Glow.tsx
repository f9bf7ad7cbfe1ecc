/*
 * Puts a turning, pulsing picture behind its children. One effect starts and stops two endless
 * loops, one for the opacity and one for the angle, and both act on the same view. With reduced
 * motion neither loop starts.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { ImageName } from '@/config/style';
import { nativeDriver } from '@/ui/motion/nativeDriver';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Picture } from '@/ui/Picture';

interface Props {
  /** The picture of light. */
  name: ImageName;
  size: number;
  /** What it shines behind. */
  children: ReactNode;
}

/** A light that pulses and turns for as long as it shows. */
export function Glow({ name, size, children }: Props) {
  // Created once and kept in state: a new value on each render would part the view from the
  // running animation.
  const [opacity] = useState(() => new Animated.Value(1));
  const [turn] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    // If reduced motion is switched on later, the cleanup has already stopped the loops, and the
    // light rests where it was.
    if (isStill) return;
    const to = (value: Animated.Value, toValue: number, duration: number, easing: (progress: number) => number) =>
      Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver });
    // One second down to 0.5 and one back to 1, so each round ends where the next begins.
    const pulse = [0.5, 1].map((toValue) => to(opacity, toValue, 1000, Easing.elastic(1)));
    // A full turn looks like none, so the restart after ten seconds is not seen. Any easing but a
    // linear one would show in each round.
    const motions = [Animated.loop(Animated.sequence(pulse)), Animated.loop(to(turn, 1, 10_000, Easing.linear))];
    for (const motion of motions) motion.start();
    return () => {
      for (const motion of motions) motion.stop();
    };
  }, [isStill, opacity, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.stage, { width: size, height: size }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ rotate }] }]}>
        <Picture name={name} size={size} />
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ stage: { alignItems: 'center', justifyContent: 'center' } });
