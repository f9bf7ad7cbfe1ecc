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
  // By title, since a tab can come or go beside the open one. In place of an open one that goes, the first is shown.
  const [chosen, setChosen] = useState(tabs[0]?.title);
  const current = Math.max(
    0,
    tabs.findIndex(({ title }) => title === chosen),
  );
  const [opened, setOpened] = useState([chosen]);
  const [pageHeight, setPageHeight] = useState(useWindowDimensions().height);
  const [scrollY] = useState(() => new Animated.Value(0));
  const offsets = useRef<Partial<Record<string, { current: number }>>>({});
  const offsetOf = (tab = '') => (offsets.current[tab] ??= { current: 0 });

  function open(index: number) {
    const tab = tabs[index]?.title;
    // The header stays as it is, so the page that comes must stand where such a header belongs.
    const { current: leaving } = offsetOf(tabs[current]?.title);
    const coming = offsetOf(tab);
    coming.current = leaving < distance ? Math.max(0, leaving) : Math.max(distance, coming.current);
    setOpened((all) => (all.includes(tab) ? all : [...all, tab]));
    setChosen(tab);
  }

  const pages = tabs.map((tab, index) =>
    index === current || opened.includes(tab.title) ? (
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
            offset: offsetOf(tab.title),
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
