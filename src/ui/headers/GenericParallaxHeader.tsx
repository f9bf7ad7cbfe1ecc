import {
  cloneElement,
  Fragment,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand, type ImageName, isImageName } from '@/config/style';
import { PLATE_MARGIN } from '../buttons/IconButton';
import { ShadedTexts } from '../images/ShadedTexts';
import { useReducedMotion } from '../motion/useReducedMotion';
import { Text } from '../text/Text';
import { BarShade } from './BarShade';
import { HeaderBackdrop, type HeaderBackdropProps } from './HeaderBackdrop';
import { FILTER_BAR_HEIGHT, HeaderFilters, type HeaderFiltersProps } from './HeaderFilters';
import { HeaderTabs, TABS_HEIGHT } from './HeaderTabs';
import { layers, over, type ScrollHandler, shifted, trackScroll } from './scrolling';
import { useContentsHeight } from './useContentsHeight';

const NAV_BAR = 44;
/** Of the picture above the texts, below the status bar. */
const PICTURE = 160;
/** The edition's own, which need no more room above a name than the bar's buttons do. */
const PATTERNS: unknown[] = ['class_background', 'ptOnline_background'] satisfies ImageName[];
/** On iOS the header's room is a content inset, which keeps the refresh spinner below the header. */
const USES_INSET = Platform.OS === 'ios';

interface Handle {
  doScrollTo: (x: number, y: number, animated: boolean) => void;
  setCurrentTab: (index: number) => void;
}

interface Props<Id> extends HeaderBackdropProps, HeaderFiltersProps<Id> {
  renderContent: () => ReactNode;
  /** Lies over the header at all times; usually a transparent `TopBar`, whose buttons need plates on a photo. */
  renderNavBar?: (isOnPhoto: boolean) => ReactNode;
  /** Stands at the foot of the expanded header, and fades as it collapses. */
  renderHeaderContent?: () => ReactNode;
  /** The picture lies behind these contents, not above them. For the edition's own dark art. */
  isPictureBehind?: boolean;
  /** Of the expanded header below the bar. It grows with its contents. Under a pattern they alone make it. */
  headerHeight?: number;
  /** Shows in the collapsed bar. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  renderTitleComponent?: () => ReactNode;
  hideTabs?: boolean;
  tabs?: readonly { title: string; action: () => void }[];
  hideFilters?: boolean;
  scrollEventThrottle?: number;
  scrollViewProps?: ScrollViewProps;
  onScroll?: ScrollHandler;
  /** For what its owner moves along with the page. On iOS it starts at minus the header's height, else at 0. */
  scrollY?: Animated.Value;
  getScrollRef?: (scrollView: ScrollView) => void;
  ref?: Ref<Handle>;
}

/** A whole scrolling page under a picture header that shrinks to a bar. */
export function GenericParallaxHeader<Id extends string | number>({ ref, ...props }: Props<Id>) {
  const barTop = useSafeAreaInsets().top;
  const { title, tabs = [], hideTabs, hideFilters = true } = props;
  const hasPicture = !!(props.backgroundImage || props.backgroundStandIn);
  // Also while one may still come, so that the bar's buttons stay in place.
  const isPhoto = props.backgroundImage ? !isImageName(props.backgroundImage) : !!props.backgroundStandIn;
  const headerContent = props.renderHeaderContent?.();
  const isLow = !!headerContent && !props.isPictureBehind && PATTERNS.includes(props.backgroundImage);
  const hasCaption = hasPicture && !!headerContent && !props.isPictureBehind && !isLow;
  const Texts = hasCaption ? ShadedTexts : Fragment;
  const designed = barTop + NAV_BAR + (isLow ? 0 : (props.headerHeight ?? 216 - barTop));
  const { height, isMeasured, contents } = useContentsHeight(designed);
  // The camera hides the picture's top. So it reaches on behind the texts' ground, and whoever is in its middle stands lower.
  const below = (barTop * 2) / 3;
  const distance = height - barTop - NAV_BAR;
  const depth = height + (hideTabs ? 0 : TABS_HEIGHT) + (hideFilters ? 0 : FILTER_BAR_HEIGHT);
  const start = USES_INSET ? -depth : 0;

  const scroll = useRef<ScrollView>(null);
  const [own, setOwn] = useState({ isMeasured, start, scrollY: new Animated.Value(start) });
  // The page begins where the measured header ends.
  if (own.isMeasured !== isMeasured) setOwn({ isMeasured, start, scrollY: new Animated.Value(start) });
  const { scrollY = own.scrollY } = props;
  const reducedMotion = useReducedMotion();
  // Another title is another page, which starts on its first tab.
  const [tab, setTab] = useState({ title, index: 0 });
  if (tab.title !== title) setTab({ title, index: 0 });

  const doScrollTo: Handle['doScrollTo'] = (x, y, animated) => scroll.current?.scrollTo({ x, y, animated });
  const setCurrentTab = (index: number) => {
    setTab({ title, index });
    tabs[index]?.action();
  };
  const { refreshControl } = props.scrollViewProps ?? {};
  const expand = () => doScrollTo(0, start, !reducedMotion);
  useImperativeHandle(ref, () => ({ doScrollTo, setCurrentTab }));
  const place = useRef({ start, offset: start });
  const noteOffset: ScrollHandler = (event) => {
    place.current.offset = event.nativeEvent.contentOffset.y;
    props.onScroll?.(event);
  };
  const handOver = useEffectEvent((top: number) => {
    // Who has scrolled on stays there when the header's texts change.
    const isAtTop = place.current.offset <= Math.max(place.current.start, top) + 1;
    place.current = { start: top, offset: isAtTop ? top : place.current.offset };
    if (isAtTop) {
      if (own.start !== top) setOwn({ isMeasured, start: top, scrollY: new Animated.Value(top) });
      props.scrollY?.setValue(top);
      doScrollTo(0, top, false);
    }
    if (scroll.current) props.getScrollRef?.(scroll.current);
  });
  useEffect(() => {
    if (isMeasured) handOver(start);
  }, [start, isMeasured]);

  const collapsing = over(scrollY, start, start + distance);
  const rise = shifted(collapsing(0, -distance));
  // The header's contents are gone before the small title comes.
  const contentOpacity = over(scrollY, start, start + (distance * 5) / 6)(1, 0);
  const turning = over(scrollY, start + (distance * 10) / 11, start + distance);

  const backdrop = (
    <>
      <HeaderBackdrop {...props} collapsing={collapsing} distance={distance} />
      {isPhoto ? (
        // It stays behind the status bar while the header rises.
        <Animated.View style={[styles.barShade, shifted(collapsing(0, distance))]}>
          <BarShade height={barTop} />
        </Animated.View>
      ) : null}
    </>
  );

  return (
    <View style={styles.page}>
      <Animated.View pointerEvents="box-none" style={[layers.band, rise]}>
        <View style={[layers.clipped, styles.passing, { height }]}>
          {hasCaption ? null : backdrop}
          <View
            {...contents}
            style={[
              styles.contents,
              { minHeight: designed },
              hasCaption ? styles.ground : { paddingTop: barTop + (isLow ? NAV_BAR : 0) },
            ]}
          >
            {hasCaption ? (
              // The texts' ground may be lower than the bar, in which no strip of the picture stays.
              <Animated.View
                style={[
                  styles.picture,
                  { height: barTop + PICTURE + 1 + below, marginBottom: -below, opacity: turning(1, 0) },
                ]}
              >
                {backdrop}
              </Animated.View>
            ) : null}
            <Texts>
              <Animated.View pointerEvents="box-none" style={{ opacity: contentOpacity }}>
                {headerContent}
              </Animated.View>
            </Texts>
          </View>
        </View>
        {hideFilters ? null : (
          <HeaderFilters
            {...props}
            setActiveFilters={(id: Id) => {
              expand();
              props.setActiveFilters?.(id);
            }}
          />
        )}
        {hideTabs ? null : (
          <HeaderTabs
            tabs={tabs}
            current={tab.index}
            onSelect={(index) => {
              expand();
              setCurrentTab(index);
            }}
          />
        )}
      </Animated.View>
      <Animated.View
        style={[
          layers.band,
          styles.titleRow,
          isPhoto && styles.betweenPlates,
          { top: barTop },
          props.titleContainerStyle,
          { opacity: turning(0, 1) },
        ]}
      >
        <Text variant="header" onPicture numberOfLines={1} style={[styles.title, props.titleStyle]}>
          {title}
        </Text>
        {props.renderTitleComponent?.()}
      </Animated.View>
      <View style={[layers.band, { paddingTop: barTop, minHeight: barTop + NAV_BAR }]}>
        {props.renderNavBar?.(isPhoto)}
      </View>
      <View style={layers.beneath}>
        {/* It begins at the header's foot, wherever that is. */}
        {isMeasured ? (
          <Animated.ScrollView
            ref={scroll}
            scrollEventThrottle={props.scrollEventThrottle ?? 16}
            onScroll={trackScroll(scrollY, noteOffset)}
            keyboardShouldPersistTaps="handled"
            {...(USES_INSET && { contentInset: { top: depth }, contentOffset: { x: 0, y: own.start } })}
            {...props.scrollViewProps}
            refreshControl={
              refreshControl && cloneElement(refreshControl, { progressViewOffset: USES_INSET ? 0 : depth })
            }
          >
            <View style={!USES_INSET && { marginTop: depth }}>{props.renderContent()}</View>
          </Animated.ScrollView>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.page_background },
  passing: { pointerEvents: 'box-none' },
  barShade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  // Free of its parent's height, which it may outgrow.
  contents: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  ground: { backgroundColor: brand.colors.dark_background },
  // From just above the screen: a rounded height could leave a line of the page's ground there.
  picture: { flexGrow: 1, marginTop: -1, pointerEvents: 'none' },
  titleRow: {
    height: NAV_BAR,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 52,
    pointerEvents: 'none',
  },
  betweenPlates: { marginHorizontal: PLATE_MARGIN },
  title: {
    flexShrink: 1,
    textAlign: 'center',
  },
});
