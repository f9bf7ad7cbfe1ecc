import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { device } from '@/platform/device';
import type { Gradient } from '../buttons/buttonColors';
import { picturePlace, ShadedTexts } from '../images/ShadedTexts';
import { useReducedMotion } from '../motion/useReducedMotion';
import { BarShade } from './BarShade';
import { HeaderPicture } from './HeaderPicture';
import { layers, over, type ScrollHandler, shifted, trackScroll } from './scrolling';

/** `top` is the height of everything above the contents: where a refresh spinner belongs. */
type Offsets = { top: number };
type Slot = (sizes: { headerHeight: number; headerMinHeight: number; offsets: Offsets }) => ReactNode;

interface Props {
  scrollY: Animated.Value;
  /** Draws an animated scroll view with this scroll handler and this style for its contents. */
  children: (onScroll: ScrollHandler, contentStyle: ViewStyle, offsets: Offsets) => ReactNode;
  renderHeader: Slot;
  /** The header's contents stand below the picture, on a ground of their own. */
  captioned?: boolean;
  /** Both without the top inset. */
  headerMaxHeight?: number;
  headerMinHeight?: number;
  /** The name of one of the edition's pictures, or an address. */
  headerBackground?: string | { uri: string };
  /** The shade over the picture, from top to bottom. */
  backgroundGradient?: Gradient;
  backgroundGradientStyle?: StyleProp<ViewStyle>;
  clearBackground?: boolean;
  /** The height of a bar that the caller draws above the header. */
  storeFrontTabsHeight?: number;
  onScrollListener?: ScrollHandler;
  renderNavBar?: Slot;
  renderTitle?: Slot;
  renderTabs?: Slot;
  renderFilters?: Slot;
  renderChannelSelector?: Slot;
  renderFloatingButton?: Slot;
}

/** A bar's measured height, which counts only while the bar is drawn. */
function useBarHeight(bar: Slot | undefined) {
  const [height, setHeight] = useState(0);
  return [bar ? height : 0, (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height)] as const;
}

/** Whether the title in the bar is what the member sees of the header. */
export function useCollapsed(scrollY: Animated.Value, at: number): boolean {
  const [collapsed, setCollapsed] = useState(false);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setCollapsed(value >= at));
    return () => scrollY.removeListener(listener);
  }, [scrollY, at]);
  return collapsed;
}

/** A picture header that shrinks to a bar over the caller's own scroll view, and carries bars along. */
export function ParallaxHeader(props: Props) {
  const { scrollY, headerMaxHeight = 220, headerMinHeight = 44, headerBackground, storeFrontTabsHeight = 0 } = props;
  const { renderNavBar, renderTitle, renderTabs, renderFilters, renderChannelSelector, renderFloatingButton } = props;
  const inset = useSafeAreaInsets().top;
  const window = useWindowDimensions();
  const still = useReducedMotion();
  const [tabs, measureTabs] = useBarHeight(renderTabs);
  const [filters, measureFilters] = useBarHeight(renderFilters);
  const [selector, measureSelector] = useBarHeight(renderChannelSelector);
  const [button, measureButton] = useBarHeight(renderFloatingButton);

  const max = headerMaxHeight + inset;
  const min = headerMinHeight + inset;
  const above = selector + storeFrontTabsHeight;
  const barTop = above || inset;
  // A caption stands where the title will, so it has to be gone by then.
  const turn = props.captioned ? max * 0.6 : 0;
  const isCollapsed = useCollapsed(scrollY, turn || max / 2);
  const offsets = { top: max + tabs + filters + above };
  const sizes = { headerHeight: max, headerMinHeight, offsets };
  const collapsing = over(scrollY, 0, max + tabs + filters);
  const fading = over(scrollY, 0, max);
  const turning = over(scrollY, turn, max);
  const rise = shifted(collapsing(0, min - max));
  const contentStyle = { paddingTop: offsets.top, minHeight: window.height + (device.os === 'android' ? max : 0) };

  const picture = headerBackground ? (
    <Animated.View style={[styles.cover, styles.ground, !still && shifted(collapsing(0, min))]}>
      <HeaderPicture source={typeof headerBackground === 'string' ? headerBackground : headerBackground.uri} />
    </Animated.View>
  ) : null;

  return (
    <View style={styles.page}>
      <Animated.View pointerEvents="box-none" style={[layers.band, layers.clipped, { top: above, height: max }, rise]}>
        {props.captioned ? (
          <View pointerEvents="box-none" style={styles.column}>
            {/* The texts' ground may be lower than the bar, in which no strip of the picture stays. */}
            <Animated.View
              style={[picturePlace.aboveTexts, layers.clipped, styles.passive, { opacity: turning(1, 0) }]}
            >
              {picture}
              {above ? null : <BarShade height={inset} />}
            </Animated.View>
            <ShadedTexts>
              <Animated.View
                pointerEvents={isCollapsed ? 'none' : 'box-none'}
                style={{ opacity: over(scrollY, 0, turn)(1, 0) }}
              >
                {props.renderHeader(sizes)}
              </Animated.View>
            </ShadedTexts>
          </View>
        ) : (
          <>
            {picture}
            {props.clearBackground ? null : (
              <Animated.View style={[styles.cover, { opacity: collapsing(0.4, 0.6) }]}>
                <LinearGradient
                  colors={props.backgroundGradient ?? ['#000', '#000']}
                  style={[styles.cover, props.backgroundGradientStyle]}
                />
              </Animated.View>
            )}
            <Animated.View
              pointerEvents="box-none"
              style={[
                styles.centred,
                { height: max, paddingTop: above ? 0 : inset, opacity: fading(1, 0) },
                !still && shifted(collapsing(0, 2 * min)),
              ]}
            >
              {props.renderHeader(sizes)}
            </Animated.View>
          </>
        )}
      </Animated.View>
      {renderTabs ? (
        <Animated.View
          pointerEvents="box-none"
          onLayout={measureTabs}
          style={[layers.band, { top: max + filters + above, zIndex: 1 }, rise]}
        >
          {renderTabs(sizes)}
        </Animated.View>
      ) : null}
      {renderFilters ? (
        <Animated.View onLayout={measureFilters} style={[layers.band, { top: max + above }, rise]}>
          {renderFilters(sizes)}
        </Animated.View>
      ) : null}
      {renderTitle ? (
        <Animated.View
          // What lies under the bar can't be pressed through it.
          pointerEvents={isCollapsed ? 'auto' : 'none'}
          style={[
            layers.band,
            styles.centred,
            { top: barTop, height: headerMinHeight, opacity: turning(0, 1) },
            shifted(fading((2 * min) / 3, 0)),
          ]}
        >
          {renderTitle(sizes)}
        </Animated.View>
      ) : null}
      {renderNavBar ? <View style={[layers.band, styles.navBar, { top: barTop }]}>{renderNavBar(sizes)}</View> : null}
      {renderChannelSelector ? (
        <View onLayout={measureSelector} style={[layers.band, { paddingTop: inset, backgroundColor: '#fff' }]}>
          {renderChannelSelector(sizes)}
        </View>
      ) : null}
      {renderFloatingButton ? (
        <Animated.View
          pointerEvents="box-none"
          onLayout={measureButton}
          style={[layers.band, { opacity: fading(1, 0) }, shifted(collapsing(max - button / 2, 0))]}
        >
          {renderFloatingButton(sizes)}
        </Animated.View>
      ) : null}
      <View style={layers.beneath}>
        {props.children(trackScroll(scrollY, props.onScrollListener), contentStyle, offsets)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.page_background },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Until the picture has come.
  ground: { backgroundColor: brand.colors.dark_background },
  column: { ...StyleSheet.absoluteFill, backgroundColor: brand.colors.dark_background },
  passive: { pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  navBar: { pointerEvents: 'box-none' },
});
