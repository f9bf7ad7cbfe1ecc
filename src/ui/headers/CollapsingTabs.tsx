import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { BackButton } from '../bars/BackButton';
import { FocusAwareStatusBar } from '../bars/FocusAwareStatusBar';
import { Text } from '../text/Text';
import { HeaderPicture } from './HeaderPicture';
import { HeaderTabs } from './HeaderTabs';
import { layers, over, shifted } from './scrolling';
import { useContentsHeight } from './useContentsHeight';
import { type CollapsingTab, useTabPages } from './useTabPages';

const BAR = 53;

interface Props {
  /** Shows in the collapsed bar. */
  title: string;
  /** The name of one of the edition's pictures, or an address. */
  picture?: string | null;
  /** Of the open header below the status bar. It grows with its contents. */
  headerHeight?: number;
  tabs: readonly CollapsingTab[];
  /** Lies over the picture, and fades as the header collapses. */
  children?: ReactNode;
}

/** A page under a picture header that shrinks to a bar, with tabs that scroll each by itself. */
export function CollapsingTabs({ title, picture, headerHeight: designed = 320, tabs, children }: Props) {
  const { height: headerHeight, contents } = useContentsHeight(designed);
  const barTop = useSafeAreaInsets().top;
  const height = headerHeight + barTop;
  const distance = headerHeight - BAR;

  const { pages, current, open, scrollY, onLayout } = useTabPages(tabs, { height, distance });

  const rise = shifted(over(scrollY, 0, distance)(0, -distance));
  const contentOpacity = over(scrollY, 0, height / 2)(1, 0);
  const titleOpacity = over(scrollY, height / 2, distance)(0, 1);

  return (
    <View style={styles.page} onLayout={onLayout}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Animated.View style={[layers.band, styles.passing, rise]}>
        <View style={[layers.clipped, styles.passing, styles.header, { height }]}>
          <View style={styles.cover}>{picture ? <HeaderPicture source={picture} /> : null}</View>
          <LinearGradient colors={['#00000033', '#000000cc']} style={styles.cover} />
          <Animated.View style={[styles.passing, styles.fill, { paddingTop: barTop, opacity: contentOpacity }]}>
            <View {...contents} style={[styles.passing, styles.contents]}>
              {children}
            </View>
          </Animated.View>
        </View>
        <HeaderTabs tabs={tabs} current={current} onSelect={open} />
      </Animated.View>
      <View style={[layers.band, styles.passing, styles.bar, { top: barTop }]}>
        <BackButton color="white" />
        <Animated.View style={[styles.title, { opacity: titleOpacity }]}>
          <Text variant="header" size={16} onPicture align="center" numberOfLines={1}>
            {title}
          </Text>
        </Animated.View>
      </View>
      <View style={layers.beneath}>{pages}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.page_background },
  passing: { pointerEvents: 'box-none' },
  header: { backgroundColor: brand.colors.dark_background },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { flex: 1 },
  contents: { flexGrow: 1, justifyContent: 'flex-end' },
  bar: { height: BAR, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 45, pointerEvents: 'none' },
});
