import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from './nativeDriver';
import { useReducedMotion } from './useReducedMotion';

/** A value for transforms and opacity that eases to 1 while `on` and back to 0, from wherever it stands. */
export function useToggleProgress(on: boolean, duration = 200): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const target = useRef(0);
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
