import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, use, useEffect, useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../motion/nativeDriver';
import { useReducedMotion } from '../motion/useReducedMotion';
import type { ScrollHandler } from './scrolling';

/** The opacity of what lies over the title of a page's bar. */
export const TitleCover = createContext<Animated.Value | null>(null);

/**
 * For a page that begins with its name in large: its bar shows the name only once that has scrolled away, `foot` points
 * down, or another tab is open. Without a `foot` there is no such name.
 */
export function useLargeTitle(foot: number | null): ScrollHandler {
  const cover = use(TitleCover);
  const reducedMotion = useReducedMotion();
  const { key } = useRoute();
  // Unlike the focus, it stays as it is while another page covers this one.
  const isOpenTab = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const [isAway, setAway] = useState(false);
  const isDrawn = foot !== null;
  const toValue = isOpenTab && !isAway ? 1 : 0;

  // Before the first frame, so that the bar's title doesn't flash.
  useLayoutEffect(() => {
    if (!isDrawn) return;
    cover?.setValue(1);
    return () => cover?.setValue(0);
  }, [cover, isDrawn]);
  useEffect(() => {
    if (!cover || !isDrawn) return;
    Animated.timing(cover, { toValue, duration: reducedMotion ? 0 : 200, useNativeDriver: nativeDriver }).start();
  }, [cover, isDrawn, toValue, reducedMotion]);

  return ({ nativeEvent }) => setAway(foot !== null && nativeEvent.contentOffset.y > foot);
}
