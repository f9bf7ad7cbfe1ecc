import {
  cloneElement,
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { PullToRefresh, type Refreshable } from '../lists/PullToRefresh';
import { TABS_HEIGHT } from './HeaderTabs';
import { type ScrollHandler, trackScroll } from './scrolling';

interface TabPlace {
  isCurrent: boolean;
  /** Of the header and its tabs, which lie over the top of the page. */
  depth: number;
  /** How far the header rises. */
  distance: number;
  pageHeight: number;
  scrollY: Animated.Value;
  /** Where the page stood when it was left, or where the header now wants it. */
  offset: { current: number };
  /** A header that scrolls with the page. */
  header?: ReactNode;
}

export const TabPlaceContext = createContext<TabPlace | null>(null);

interface Props extends ScrollViewProps, Pick<Refreshable, 'onRefresh'> {
  ref?: Ref<ScrollView>;
}

/** The scroll view of a page of `CollapsingTabs`, for contents that are no list. */
export function TabScrollView({ ref, onRefresh, refreshControl, children, ...props }: Props) {
  const place = use(TabPlaceContext);
  if (!place) throw new Error('A TabScrollView belongs in CollapsingTabs.');
  const { isCurrent, depth, distance, pageHeight, scrollY, offset, header } = place;

  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroll.current as ScrollView);
  useLayoutEffect(() => {
    if (!isCurrent) return;
    scroll.current?.scrollTo({ y: offset.current, animated: false });
    scrollY.setValue(offset.current);
  }, [isCurrent, offset, scrollY]);

  // Short contents are followed by as much room as lets the header stay collapsed.
  const [room, setRoom] = useState(distance);
  const onContentSizeChange = (width: number, height: number) => {
    const surplus = height - room - pageHeight;
    setRoom(Math.min(distance, Math.max(0, distance - surplus)));
    props.onContentSizeChange?.(width, height);
  };

  const onScroll: ScrollHandler = (event) => {
    offset.current = event.nativeEvent.contentOffset.y;
    props.onScroll?.(event);
  };

  const own = StyleSheet.flatten(props.contentContainerStyle) ?? {};
  const { paddingVertical = own.padding } = own;
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical, paddingHorizontal = own.padding } = own;
  const control = refreshControl ?? (onRefresh && <PullToRefresh onRefresh={onRefresh} />);
  return (
    <Animated.ScrollView
      scrollEventThrottle={16}
      {...props}
      ref={scroll}
      refreshControl={control && cloneElement(control, { progressViewOffset: header ? depth - distance : depth })}
      // A page that still glides once another is open would take the header along.
      onScroll={isCurrent ? trackScroll(scrollY, onScroll) : onScroll}
      onContentSizeChange={onContentSizeChange}
      contentInset={undefined}
      contentContainerStyle={[
        own,
        {
          minHeight: pageHeight + distance,
          paddingTop: header ? 0 : depth + Number(paddingTop ?? 0),
          paddingBottom: room + Number(paddingBottom ?? 0),
        },
      ]}
    >
      {header ? (
        <View
          style={{
            marginBottom: TABS_HEIGHT + Number(paddingTop ?? 0),
            marginHorizontal: -Number(paddingHorizontal ?? 0),
          }}
        >
          {header}
        </View>
      ) : null}
      {children}
    </Animated.ScrollView>
  );
}

/** What a `List` in a tab gets as its `renderScrollComponent`. */
export const inTab = (props: ScrollViewProps) => <TabScrollView {...props} />;
