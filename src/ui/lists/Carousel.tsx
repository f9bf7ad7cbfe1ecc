import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSwipeBack } from '@/navigation/useSwipeBack';
import { useScreenReader } from '@/platform/useScreenReader';
import { useReducedMotion } from '../motion/useReducedMotion';

interface Props<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderPage: (item: Item) => ReactElement;
  /** Gives the height. */
  style?: StyleProp<ViewStyle>;
}

const PLAY_EVERY_MS = 7000;
const MOVE_MS = 1000;
const SETTLE_MS = 250;
/** Less of a movement may still be a tap, or a scroll of the page. */
const DRAG_FROM = 10;

const modulo = (value: number, count: number) => ((value % count) + count) % count;

/**
 * Pages as wide as the window, without an end. They turn by themselves unless motion is reduced. For who listens they
 * stand side by side, since no page may go while it is being read.
 */
export function Carousel<Item>({ data, keyExtractor, renderPage, style }: Props<Item>) {
  const { width } = useWindowDimensions();
  const reducedMotion = useReducedMotion();
  const isHeard = useScreenReader();
  // Counts the pages that have gone by, and never starts again.
  const [progress] = useState(() => new Animated.Value(0));
  const place = useRef(0);
  const [page, setPage] = useState(0);
  const count = data.length;
  const current = modulo(page, count);
  useSwipeBack(count > 1 ? 'fromEdge' : undefined);

  const turnTo = useCallback(
    (next: number, duration: number) => {
      place.current = next;
      setPage(next);
      if (reducedMotion) progress.setValue(next);
      else Animated.timing(progress, { toValue: next, duration, useNativeDriver: false }).start();
    },
    [progress, reducedMotion],
  );
  const [isDragged, setIsDragged] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (count < 2 || reducedMotion || isDragged || isHeard) return;
      const timer = setInterval(() => turnTo(place.current + 1, MOVE_MS), PLAY_EVERY_MS);
      return () => clearInterval(timer);
    }, [count, reducedMotion, isDragged, isHeard, turnTo]),
  );

  // One responder for good: drawing a new one in the middle of a drag would lose it.
  const now = useRef({ count, width, turnTo });
  useEffect(() => {
    now.current = { count, width, turnTo };
  });
  const [drag] = useState(() => {
    const settle = (turn: number) => {
      setIsDragged(false);
      now.current.turnTo(place.current + turn, SETTLE_MS);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        now.current.count > 1 && Math.abs(dx) > DRAG_FROM && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_, { dx }) => progress.setValue(place.current - dx / now.current.width),
      onPanResponderRelease: (_, { dx, vx }) =>
        settle(Math.abs(dx) > now.current.width / 3 || Math.abs(vx) > 0.4 ? -Math.sign(dx) : 0),
      onPanResponderTerminate: () => settle(0),
    });
  });

  if (count === 0) return null;
  if (isHeard) {
    return (
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={[styles.strip, style]}>
        {data.map((item) => (
          <View key={keyExtractor(item)} style={{ width }}>
            {renderPage(item)}
          </View>
        ))}
      </ScrollView>
    );
  }
  return (
    <View {...drag.panHandlers} style={[styles.frame, style]}>
      {data.map((item, index) => {
        // From one page before the current one up to the last after it.
        const pagesAway = Animated.subtract(Animated.modulo(Animated.subtract(index + 1, progress), count), 1);
        const translateX = count > 1 ? Animated.multiply(pagesAway, width) : 0;
        return (
          <Animated.View
            key={keyExtractor(item)}
            aria-hidden={index !== current}
            // A browser takes the end of a drag for a click.
            style={[styles.page, { width, transform: [{ translateX }], pointerEvents: isDragged ? 'none' : 'auto' }]}
          >
            {renderPage(item)}
          </Animated.View>
        );
      })}
      {count > 1 ? (
        <View aria-hidden style={styles.dots}>
          {data.map((item, index) => (
            <View key={keyExtractor(item)} style={[styles.dot, index === current && styles.here]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  strip: { flexGrow: 0 },
  page: { ...StyleSheet.absoluteFill, right: undefined },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 20,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.45)' },
  here: { backgroundColor: '#FFF' },
});
