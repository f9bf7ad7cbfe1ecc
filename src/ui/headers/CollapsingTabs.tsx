import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand, isImageName } from '@/config/style';
import { BackButton } from '../bars/BackButton';
import { FocusAwareStatusBar } from '../bars/FocusAwareStatusBar';
import { PLATE_MARGIN } from '../buttons/IconButton';
import { ShadedTexts } from '../images/ShadedTexts';
import { Text } from '../text/Text';
import { BarShade } from './BarShade';
import { HeaderPicture } from './HeaderPicture';
import { HeaderTabs } from './HeaderTabs';
import { useCollapsed } from './ParallaxHeader';
import { layers, over, shifted } from './scrolling';
import { useContentsHeight } from './useContentsHeight';
import { type CollapsingTab, useTabPages } from './useTabPages';

const BAR = 44;
/** Of the picture above the texts, below the status bar. */
const PICTURE = 170;

interface Props {
  /** Shows in the collapsed bar. */
  title: string;
  /** The name of one of the edition's pictures, or an address. */
  picture?: string | null;
  /** Of the open header below the status bar. It grows with its contents. */
  headerHeight?: number;
  tabs: readonly CollapsingTab[];
  /** White buttons in the picture's upper right corner. They and the texts fade as the header collapses. */
  buttons?: ReactNode;
  /** The texts below the picture. */
  children?: ReactNode;
}

/** A page under a picture header that shrinks to a bar, with tabs that scroll each by itself. */
export function CollapsingTabs({ title, picture, headerHeight: designed = 280, tabs, buttons, children }: Props) {
  const barTop = useSafeAreaInsets().top;
  const isOnPhoto = !!picture && !isImageName(picture);
  const { height, contents } = useContentsHeight(designed + barTop);
  const distance = height - barTop - BAR;

  const { pages, current, open, scrollY, onLayout } = useTabPages(tabs, { height, distance });

  const rise = shifted(over(scrollY, 0, distance)(0, -distance));
  const contentOpacity = over(scrollY, 0, height / 2)(1, 0);
  const turning = over(scrollY, height / 2, distance);
  const isCollapsed = useCollapsed(scrollY, height / 2);

  return (
    <View style={styles.page} onLayout={onLayout}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Animated.View style={[layers.band, styles.passing, rise]}>
        <View style={[layers.clipped, styles.passing, styles.header, { height }]}>
          <View {...contents} style={[styles.contents, { minHeight: designed + barTop }]}>
            {/* The texts' ground may be lower than the bar, in which no strip of the picture stays. */}
            <Animated.View style={[styles.picture, { height: barTop + PICTURE, opacity: turning(1, 0) }]}>
              {picture ? <HeaderPicture source={picture} /> : null}
              {isOnPhoto ? <BarShade height={barTop} /> : null}
            </Animated.View>
            <ShadedTexts>
              <Animated.View pointerEvents={isCollapsed ? 'none' : 'box-none'} style={{ opacity: contentOpacity }}>
                {children}
              </Animated.View>
            </ShadedTexts>
          </View>
          <Animated.View style={[styles.passing, styles.buttons, { top: barTop, opacity: contentOpacity }]}>
            {buttons}
          </Animated.View>
        </View>
        <HeaderTabs tabs={tabs} current={current} onSelect={open} />
      </Animated.View>
      <Animated.View
        // What lies under the bar can't be pressed through it.
        pointerEvents={isCollapsed ? 'auto' : 'box-none'}
        style={[layers.band, styles.bar, { top: barTop }, isOnPhoto && styles.withPlate]}
      >
        <BackButton color="white" onPlate={isOnPhoto} />
        <Animated.View style={[styles.title, { opacity: turning(0, 1) }]}>
          <Text variant="header" size={16} onPicture align="center" numberOfLines={1}>
            {title}
          </Text>
        </Animated.View>
      </Animated.View>
      <View style={layers.beneath}>{pages}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.page_background },
  passing: { pointerEvents: 'box-none' },
  header: { backgroundColor: brand.colors.dark_background },
  // Free of its parent's height, which it may outgrow.
  contents: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  picture: { flexGrow: 1, pointerEvents: 'none' },
  buttons: { position: 'absolute', right: PLATE_MARGIN, height: BAR, flexDirection: 'row', alignItems: 'center' },
  bar: { height: BAR, flexDirection: 'row', alignItems: 'center' },
  withPlate: { marginHorizontal: PLATE_MARGIN },
  title: { flex: 1, marginRight: 45, pointerEvents: 'none' },
});
