/*
 * Turns a change of a boolean into a brief swell: one value runs between 0 and 1, and the returned
 * function maps it to a number that is 1 at both ends.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from './nativeDriver';
import { useReducedMotion } from './useReducedMotion';

/** Gives values that spring from 1 to a `peak` and back whenever `on` changes. */
export function useSwell(on: boolean) {
  const [progress] = useState(() => new Animated.Value(Number(on)));
  const shown = useRef(on);
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    if (shown.current === on) return;
    shown.current = on;
    if (reducedMotion) progress.setValue(Number(on));
    else Animated.spring(progress, { toValue: Number(on), speed: 6, useNativeDriver: nativeDriver }).start();
  }, [on, progress, reducedMotion]);

  // With a peak of 1.2, progress 0.25 gives 1.1, 0.5 gives 1.2 and 1 gives 1 again. Without the
  // clamp, a spring that overshoots 1 would dip below 1.
  return (peak: number) =>
    progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, peak, 1], extrapolate: 'clamp' });
}
