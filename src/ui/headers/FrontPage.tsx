import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '../bars/FocusAwareStatusBar';
import { HeaderTabs } from './HeaderTabs';
import { layers, over, shifted } from './scrolling';
import { type CollapsingTab, useTabPages } from './useTabPages';

const BAR = 60;

interface Props {
  /** A `NavBar` for a dark ground. It stays in view. */
  bar: ReactNode;
  /** Begins under the bar, on a dark ground, and may hold whatever a page can. */
  header: ReactNode;
  tabs: readonly CollapsingTab[];
}

/** A tab's first screen, whose header scrolls away with the page until the titles of its tabs lie under the bar. */
export function FrontPage({ bar, header, tabs }: Props) {
  const [height, setHeight] = useState(0);
  const barHeight = BAR + useSafeAreaInsets().top;
  const distance = Math.max(0, height - barHeight);

  const measured = <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{header}</View>;
  const { pages, current, open, scrollY, onLayout } = useTabPages(tabs, { height, distance, inPage: measured });
  // Pulled down, the page takes its tabs along.
  const rise = scrollY.interpolate({
    inputRange: [0, Math.max(distance, 1)],
    outputRange: [0, -distance],
    extrapolateRight: 'clamp',
  });

  return (
    <View style={styles.page} onLayout={onLayout}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Animated.View
        style={[
          layers.band,
          { top: height },
          // Its place is known once the header is measured.
          !height && styles.hidden,
          shifted(rise),
        ]}
      >
        <HeaderTabs tabs={tabs} current={current} onSelect={open} />
      </Animated.View>
      <View style={[layers.band, styles.passing, { height: barHeight, paddingTop: barHeight - BAR }]}>
        <Animated.View style={[styles.ground, { opacity: over(scrollY, 0, BAR)(0, 1) }]} />
        {bar}
      </View>
      <View style={layers.beneath}>{pages}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.page_background },
  hidden: { opacity: 0 },
  passing: { pointerEvents: 'box-none' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: brand.colors.dark_background, pointerEvents: 'none' },
});
