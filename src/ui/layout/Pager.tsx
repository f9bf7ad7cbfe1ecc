/*
 * Lays every page over the same frame and shifts each sideways by its distance from one animated
 * position, counted in pages. The parent owns `index`: a swipe only moves the position and then
 * asks through `onSwipe`, and the effect slides to whatever `index` holds once the finger is off.
 * Pages out of reach stay mounted but are not displayed.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { clamp } from '@/lib/numbers';
import { useSwipeBack } from '@/navigation/useSwipeBack';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';

const SLIDE_MS = 280;
/** How far a finger moves sideways before it is a swipe and no press. */
const SWIPE_SLOP = 16;

interface Props {
  /** Each with a key. All stay mounted, and so keep what was typed. */
  pages: ReactElement[];
  index: number;
  /** Given where the pages can be swiped. */
  onSwipe?: (index: number) => void;
}

/** Not a scroll view: there a keyboard's focus or a screen reader could wander into a page that is not yet due. */
export function Pager({ pages, index, onSwipe }: Props) {
  // The window's width serves until the first layout. A layout of zero width is passed over, since
  // `draggedTo` divides by it.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [position] = useState(() => new Animated.Value(index));
  // The page where the last full slide ended. While it differs from `index`, the neighbours stay
  // displayed so that the page going out can be seen.
  const [restingAt, setRestingAt] = useState(index);
  const [touch, setTouch] = useState({ x: 0, y: 0 });
  const [dragging, setDragging] = useState(false);
  const duration = useReducedMotion() ? 0 : SLIDE_MS;
  useSwipeBack(onSwipe && 'fromEdge');

  useEffect(() => {
    // The start of a drag also runs the cleanup, which stops a slide under the finger. Its end
    // runs the effect again, so the pages slide on from where they were let go, also when `index`
    // stays the same.
    if (dragging) return;
    const easing = Easing.out(Easing.cubic);
    const slide = Animated.timing(position, { toValue: index, duration, easing, useNativeDriver: false });
    slide.start(({ finished }) => finished && setRestingAt(index));
    return () => slide.stop();
  }, [position, index, duration, dragging]);

  const draggedTo = ({ nativeEvent }: GestureResponderEvent) =>
    clamp(index + (touch.x - nativeEvent.pageX) / width, 0, pages.length - 1);

  const swiping = onSwipe && {
    // Notes where the touch began but declines it, so that buttons in the page still get their
    // press.
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      setTouch({ x: pageX, y: pageY });
      return false;
    },
    // Sideways must be twice as far as up or down: 30 across and 10 down is a swipe, 30 across and
    // 20 down is left to the page.
    onMoveShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
      Math.abs(pageX - touch.x) > Math.max(SWIPE_SLOP, 2 * Math.abs(pageY - touch.y)),
    onResponderGrant: () => setDragging(true),
    onResponderMove: (event: GestureResponderEvent) => position.setValue(draggedTo(event)),
    onResponderTerminationRequest: () => false,
    onResponderTerminate: () => setDragging(false),
    onResponderRelease(event: GestureResponderEvent) {
      // With a width of 400, a drag from 300 to 200 on page 1 gives 1.25, so 0.25 is moved and
      // page 2 is asked for. A drag of 60 gives 0.15 and slides back. The clamp keeps the first
      // and last page from asking for one beyond.
      const moved = draggedTo(event) - index;
      setDragging(false);
      if (Math.abs(moved) > 0.2) onSwipe(index + Math.sign(moved));
    },
  };

  const reach = dragging || restingAt !== index ? 1 : 0;
  return (
    <View {...swiping} style={styles.frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      {pages.map((page, at) => {
        // Page 1 stands one width to the right at position 0, in place at 1, and one width to the
        // left at 2, as the line runs on beyond its range.
        const translateX = position.interpolate({ inputRange: [at, at + 1], outputRange: [0, -width] });
        return (
          <Animated.View
            key={page.key}
            aria-hidden={at !== index}
            style={[
              StyleSheet.absoluteFill,
              Math.abs(at - index) > reach && styles.away,
              { transform: [{ translateX }] },
            ]}
          >
            {page}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  away: { display: 'none' },
});
