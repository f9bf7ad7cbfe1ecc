import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, useWindowDimensions, View } from 'react-native';
import { usePagerInput } from '@/platform/usePagerInput';
import { usePainted } from '../layout/usePainted';
import { useReducedMotion } from '../motion/useReducedMotion';

/** A browser reports no end of a swipe, so on every platform a swipe has ended when it has rested this long. */
const REST_MS = 120;
const DRAWN_AROUND = 1;

interface Props {
  /** One key for each page. */
  pages: readonly string[];
  /** The page to show. A new record goes there again, even when the page is the same. */
  target: { page: number; animated: boolean };
  renderPage: (page: number) => ReactNode;
  /** The row has come to rest on a page, or the mouse asks for one. */
  onPage: (page: number) => void;
  onStep: (items: -1 | 1) => void;
}

/** A row of full-width pages. Each has its place, but only those near the visible one have contents. */
export function WeekPager({ pages, target, renderPage, onPage, onStep }: Props) {
  const frame = useRef<View>(null);
  const row = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reducedMotion = useReducedMotion();
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [opening] = useState({ x: target.page * width, y: 0 });
  const [visible, setVisible] = useState(target.page);
  // The pages out of sight can wait until the screen is up. The two neighbours have their places at once, or an early
  // swipe would find nothing to snap to; and the row has its full width at once, or growing would undo that swipe.
  const whole = usePainted();
  const firstPlaced = whole ? 0 : target.page - 1;
  const isPlaced = (page: number) => whole || Math.abs(page - target.page) <= 1;
  const isDrawn = (page: number) => page === target.page || (whole && Math.abs(page - visible) <= DRAWN_AROUND);

  const show = (animated: boolean) => {
    clearTimeout(rest.current);
    row.current?.scrollTo({ x: target.page * width, animated: animated && !reducedMotion });
  };
  const follow = useEffectEvent(show);
  useLayoutEffect(() => follow(target.animated), [target]);
  useEffect(() => () => clearTimeout(rest.current), []);
  usePagerInput(frame, { onTurn: (by) => onPage(target.page + by), onStep });

  const onScroll = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    clearTimeout(rest.current);
    // A hidden or just resized row says nothing about what the member wants.
    if (Math.abs(layoutMeasurement.width - width) > 1) return;
    const page = Math.round(contentOffset.x / width);
    setVisible(page);
    if (Math.abs(contentOffset.x - page * width) < width / 20) rest.current = setTimeout(() => onPage(page), REST_MS);
  };

  return (
    <View ref={frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <ScrollView
        ref={row}
        testID="week-pager"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={opening}
        contentContainerStyle={{ width: pages.length * width }}
        onContentSizeChange={() => show(false)}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      >
        {firstPlaced > 0 ? <View style={{ width: firstPlaced * width }} /> : null}
        {pages.map((key, page) =>
          isPlaced(page) ? (
            <View key={key} aria-hidden={page !== target.page} style={{ width }}>
              {isDrawn(page) ? renderPage(page) : null}
            </View>
          ) : null,
        )}
      </ScrollView>
    </View>
  );
}
