import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/** Of a header's contents: as designed, or as much as a long title or a larger text takes. */
export function useContentsHeight(designed: number) {
  const ref = useRef<View>(null);
  const [taken, setTaken] = useState<number>();
  // Under another page it measures nothing, and the page would lose its place.
  const onLayout = () => setTaken((held = 0) => ref.current?.offsetHeight || held);
  // Measured before the page shows, so that nothing on it moves.
  useLayoutEffect(onLayout, []);
  return { height: Math.max(designed, taken ?? 0), isMeasured: taken !== undefined, contents: { ref, onLayout } };
}
