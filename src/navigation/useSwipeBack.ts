import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { Platform } from 'react-native';

const held = [{ gestureEnabled: false }, { gestureEnabled: true }];

/** What holds a page back from a swipe, and what gives it free again. */
const limits = {
  never: held,
  /** Not together with what holds it. */
  alone: held,
  // Switching the swipe over the whole page off would take the one from the edge along, on iOS 26.
  fromEdge: [{ gestureResponseDistance: { end: 40 } }, { gestureResponseDistance: undefined }],
} as const;

/**
 * Limits how an iPhone's page can be swiped away, by itself or together with the sheet or the stack that holds it. From
 * iOS 26 on, a swipe goes back from anywhere: `fromEdge` is for a page that follows a finger sideways itself.
 */
export function useSwipeBack(limit: keyof typeof limits | undefined): void {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!limit || Platform.OS !== 'ios') return;
    const setAll = (options: object) => {
      const first = limit === 'alone' ? navigation?.getParent() : navigation;
      for (let around = first; around; around = around.getParent()) around.setOptions(options);
    };
    const [limited, free] = limits[limit];
    setAll(limited);
    return () => setAll(free);
  }, [navigation, limit]);
}
