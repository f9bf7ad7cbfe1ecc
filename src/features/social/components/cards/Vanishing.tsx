/*
 * Plays its contents out once they are removed, then stops rendering them. The animation and a
 * timer of the same length run side by side, and the timer has the last word.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';

const VANISH_MS = 300;

/** Shrinks and fades its contents away when they are `removed`. Removed from the start, they never show. */
export function Vanishing({ removed, children }: { removed: boolean; children: ReactNode }) {
  const [gone, setGone] = useState(removed);
  const reducedMotion = useReducedMotion();
  const left = useToggleProgress(removed, VANISH_MS).interpolate({ inputRange: [0, 1], outputRange: [1, 0] });

  useEffect(() => {
    if (!removed) return;
    const timer = setTimeout(() => setGone(true), reducedMotion ? 0 : VANISH_MS);
    // If the removal is taken back before the time is up, the contents stay.
    return () => clearTimeout(timer);
  }, [removed, reducedMotion]);

  // Scaling does not change layout, so the space closes only here.
  if (gone) return null;
  return <Animated.View style={removed && { opacity: left, transform: [{ scaleY: left }] }}>{children}</Animated.View>;
}
