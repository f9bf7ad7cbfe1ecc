import { type ReactNode, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TabInView } from '../lists/useReturn';
import { TABS_HEIGHT } from './HeaderTabs';
import { TabPlaceContext } from './TabScrollView';

export interface CollapsingTab {
  title: string;
  /** A `List` with `renderScrollComponent={inTab}`, or a `TabScrollView`. It is drawn when the tab is first opened. */
  render: () => ReactNode;
}

interface Header {
  height: number;
  /** How far it rises. */
  distance: number;
  /** Drawn in the pages themselves, and not over them. */
  inPage?: ReactNode;
}

/** The pages under a header that they share. Each scrolls by itself and keeps its place. */
export function useTabPages(tabs: readonly CollapsingTab[], { height, distance, inPage }: Header) {
  const [current, setCurrent] = useState(0);
  const [opened, setOpened] = useState([0]);
  const [pageHeight, setPageHeight] = useState(useWindowDimensions().height);
  const [scrollY] = useState(() => new Animated.Value(0));
  const offsets = useRef<{ current: number }[]>([]);
  const offsetOf = (tab: number) => (offsets.current[tab] ??= { current: 0 });

  function open(tab: number) {
    // The header stays as it is, so the page that comes must stand where such a header belongs.
    const { current: leaving } = offsetOf(current);
    const coming = offsetOf(tab);
    coming.current = leaving < distance ? Math.max(0, leaving) : Math.max(distance, coming.current);
    scrollY.setValue(coming.current);
    setOpened((all) => (all.includes(tab) ? all : [...all, tab]));
    setCurrent(tab);
  }

  const pages = tabs.map((tab, index) =>
    opened.includes(index) ? (
      <View
        key={tab.title}
        aria-hidden={index !== current}
        style={[StyleSheet.absoluteFill, index !== current && hidden]}
      >
        <TabPlaceContext
          value={{
            isCurrent: index === current,
            depth: height + TABS_HEIGHT,
            distance,
            pageHeight,
            scrollY,
            offset: offsetOf(index),
            header: inPage,
          }}
        >
          <TabInView value={index === current}>{tab.render()}</TabInView>
        </TabPlaceContext>
      </View>
    ) : null,
  );

  return {
    pages,
    current,
    open,
    scrollY,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setPageHeight(nativeEvent.layout.height),
  };
}

// Taken out of the layout, a page would lose its place. In a browser, `visibility` also keeps the keyboard away.
const hidden = { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;
