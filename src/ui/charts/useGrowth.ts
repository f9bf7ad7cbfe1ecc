import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';

/** The height of a bar, which sets off a little after that of the bar before it. */
export function useGrowth(height: number, order: number): Animated.Value | number {
  const [grown] = useState(() => new Animated.Value(0));
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    if (reducedMotion) return grown.setValue(height);
    const timing = { duration: 600, delay: 200 + order * 100, easing: Easing.elastic(1) };
    const growth = Animated.timing(grown, { ...timing, toValue: height, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [grown, height, order, reducedMotion]);

  return reducedMotion ? height : grown;
}
