import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../motion/nativeDriver';
import { useReducedMotion } from '../motion/useReducedMotion';

interface Pace {
  delay?: number;
  duration?: number;
  /** Whether it ends up in a transform, which a phone moves by itself. */
  isTransform?: boolean;
}

/** A size that springs up from 0 when a chart first shows, and on to the next one when its data change. */
export function useGrowth(
  size: number,
  { delay = 200, duration = 600, isTransform = false }: Pace = {},
): Animated.Value | number {
  const [grown] = useState(() => new Animated.Value(0));
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    if (reducedMotion) return grown.setValue(size);
    const timing = { delay, duration, easing: Easing.elastic(1), useNativeDriver: isTransform && nativeDriver };
    const growth = Animated.timing(grown, { ...timing, toValue: size });
    growth.start();
    return () => growth.stop();
  }, [grown, size, delay, duration, isTransform, reducedMotion]);

  return reducedMotion ? size : grown;
}
