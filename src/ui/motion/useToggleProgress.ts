import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from './nativeDriver';
import { useReducedMotion } from './useReducedMotion';

/**
 * A value for transforms and opacity that eases to 1 while `on` and back to 0, from wherever it stands. With a `start`
 * of 1, what is on at first does not move.
 */
export function useToggleProgress(on: boolean, duration = 200, start: 0 | 1 = 0): Animated.Value {
  const [progress] = useState(() => new Animated.Value(start));
  const target = useRef<number>(start);
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    const toValue = on ? 1 : 0;
    if (toValue === target.current) return;
    target.current = toValue;
    if (reducedMotion) return progress.setValue(toValue);
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    }).start();
  }, [on, duration, progress, reducedMotion]);

  return progress;
}
