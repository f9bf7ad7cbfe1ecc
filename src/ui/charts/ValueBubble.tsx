/*
 * Keeps position and opacity as separate animations, so that the bubble can fade where it stands
 * or glide while it is visible. The effect runs again when the point, `shown` or the motion
 * setting changes.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { roundTo } from '@/lib/numbers';
import { nativeDriver } from '../motion/nativeDriver';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useToggleProgress } from '../motion/useToggleProgress';
import { ScalingText } from '../text/ScalingText';

interface Props {
  /** The point that was chosen last. The bubble stays there while it fades. */
  point: { x: number; y: number; value: number };
  shown: boolean;
}

/** Appears above a point, and glides to the next one that is chosen. */
export function ValueBubble({ point: { x, y, value }, shown }: Props) {
  // Made once, at the first point. Later points move this same value rather than replace it.
  const [place] = useState(() => new Animated.ValueXY({ x, y }));
  const opacity = useToggleProgress(shown, shown ? 100 : 200);
  const wasShown = useRef(false);
  const still = useReducedMotion();

  useEffect(() => {
    // A bubble that was hidden jumps to its point instead of sliding in from the old one.
    const duration = wasShown.current && !still ? 200 : 0;
    // Updated only after `duration` has read the previous state; the other way round, a first
    // appearance would glide.
    wasShown.current = shown;
    Animated.timing(place, { toValue: { x, y }, duration, useNativeDriver: nativeDriver }).start();
  }, [place, x, y, shown, still]);

  return (
    <Animated.View aria-hidden style={[styles.anchor, { opacity, transform: place.getTranslateTransform() }]}>
      <ScalingText variant="h8" color={brand.colors.white} style={styles.bubble}>
        {roundTo(value, 1)}
      </ScalingText>
    </Animated.View>
  );
}

/**
 * Half the width of 100 as a negative `left` centres the bubble on its point.
 */
const styles = StyleSheet.create({
  anchor: { position: 'absolute', top: -36, left: -50, width: 100, alignItems: 'center', pointerEvents: 'none' },
  bubble: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: brand.colors.dark_background,
  },
});
