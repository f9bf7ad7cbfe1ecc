/*
 * Keeps the old text on screen while its opacity runs to 0, then swaps in the newest one, which
 * ends the difference and lets the opacity run back to 1.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useToggleProgress } from '../motion/useToggleProgress';
import { Text, type TextProps } from './Text';

const FADE_MS = 300;

/** A text that fades out when it changes, and comes back as whatever it has become by then. */
export function FadingText({ children, ...rest }: Omit<TextProps, 'children'> & { children: string }) {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(children);
  // Drives both the fade and the timer. Should the shown text return before the swap, this turns
  // false and the cleanup cancels the timer.
  const stale = shown !== children;
  const opacity = useToggleProgress(stale, FADE_MS).interpolate({ inputRange: [0, 1], outputRange: [1, 0] });

  // Reads `children` when the timer fires, so a second change during the fade does not restart the
  // wait.
  const showLatest = useEffectEvent(() => setShown(children));
  useEffect(() => {
    if (!stale) return;
    const timer = setTimeout(showLatest, reducedMotion ? 0 : FADE_MS);
    return () => clearTimeout(timer);
  }, [stale, reducedMotion]);

  return (
    <Animated.View style={{ opacity }}>
      <Text {...rest}>{shown}</Text>
    </Animated.View>
  );
}
