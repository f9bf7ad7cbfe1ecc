/*
 * Lays out a gym's front page: a picture header that shrinks as the news scrolls, and floating
 * buttons for the actions. The scroll position is one shared animated value, written by the list's
 * scroll view and read by ParallaxHeader. The caller provides the header's contents, the actions
 * and perhaps a picture; the rest is the same for every caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, useWindowDimensions, View } from 'react-native';
import { config } from '@/config/config';
import { VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useBellItem } from '@/features/common/components/useBellItem';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { NewsList } from '@/features/news/components/NewsList';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { clamp } from '@/lib/numbers';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { NavBar } from '@/ui/bars/NavBar';
import { ParallaxHeader } from '@/ui/headers/ParallaxHeader';
import { trackScroll } from '@/ui/headers/scrolling';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import type { HomeAction } from '../homeActions';

/**
 * The height that remains of the header when it is fully scrolled in.
 */
const BAR = 60;
/** On a low phone, and with a larger text, the title of the first news still shows above the buttons. */
const headerHeight = (window: number, textScale: number) => clamp(window - 466 * textScale, 136 * textScale, 250);

const { dark_background } = brand.colors;
/**
 * From clear to nearly opaque. The same pair serves the header's background gradient and the extra
 * shade behind the texts.
 */
const shade = [withOpacity(dark_background, 0), withOpacity(dark_background, 0.85)] as const;
/** The edition's own picture is dark just behind the texts, also on a low phone, and its people stay bright. */
const behindTexts = [0, 0.35] as const;

interface Props {
  /** One of the edition's own unless given. */
  picture?: string;
  /** At the foot of the picture. */
  header: ReactNode;
  /**
   * The order counts: the first gets the primary colours, the others the secondary ones. Each text
   * is also the React key, so two actions must not share one.
   */
  actions: readonly HomeAction[];
}

/** A gym's front page: its news under a picture, and the ways on. */
export function HomePage({ picture, header, actions }: Props) {
  const dispatch = useAppDispatch();
  // Made in a state initialiser so that the same value lives as long as the page; a new one on
  // each render would cut the header loose from the list.
  const [scrollY] = useState(() => new Animated.Value(0));
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  const bell = useBellItem('right');
  // Both items lie on the picture, so they are drawn in white on a half-transparent dark disc.
  const items = [profile, bell].map((item) => ({ ...item, iconColor: brand.colors.white, useBackground: styles.disc }));

  // The header's full height depends on window and text size. At a text scale of 1, a window of
  // 800 gives 334, held to 250; one of 640 gives 174; one of 580 gives 114, raised to 136. The two
  // hooks for it are called inside the JSX, so that element must not become conditional. The list
  // starts 20 below the top that ParallaxHeader reports, and the list's own onScroll is passed on
  // to trackScroll, which would otherwise replace it.
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ParallaxHeader
        scrollY={scrollY}
        headerMaxHeight={headerHeight(useWindowDimensions().height, useTextScale())}
        headerMinHeight={BAR}
        headerBackground={picture ? { uri: picture } : 'gym_background'}
        backgroundGradient={shade}
        renderNavBar={() => <NavBar items={items} />}
        renderTitle={() => (
          <Text variant="header" onPicture>
            {config.appName}
          </Text>
        )}
        renderHeader={() => (
          <View style={styles.header}>
            <LinearGradient
              colors={shade}
              locations={picture ? undefined : behindTexts}
              style={[styles.shade, picture ? styles.photoShade : styles.lowShade]}
            />
            {header}
          </View>
        )}
      >
        {(_onScroll, _contentStyle, { top }) => (
          <NewsList
            progressViewOffset={top}
            contentContainerStyle={[styles.news, { paddingTop: top + 20 }]}
            renderScrollComponent={(props: ScrollViewProps) => (
              <Animated.ScrollView {...props} onScroll={trackScroll(scrollY, props.onScroll)} />
            )}
            ListHeaderComponent={
              isWL(VOLLARO) ? null : (
                <Text role="heading" variant="h2" style={styles.heading}>
                  {strings('gym.news_title')}
                </Text>
              )
            }
          />
        )}
      </ParallaxHeader>
      {actions.length > 0 ? (
        <FloatingButtons>
          {actions.map(({ text, run }, index) => (
            <FloatingButton
              key={text}
              shared={actions.length > 1}
              text={text}
              colorPreset={index ? 'secondary' : 'primary'}
              onPress={() => void dispatch(run)}
            />
          ))}
        </FloatingButtons>
      ) : null}
    </View>
  );
}

/**
 * A given picture is shaded from 45% of the header's height down to its foot, with the colours
 * spread evenly. The edition's own has a strip of just 80 at the foot, which reaches its full
 * darkness at 0.35 of that, 28 from its top.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  disc: { width: 36, borderRadius: 18, backgroundColor: withOpacity(dark_background, 0.5) },
  // The page scrolls from its picture too.
  header: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', padding: 16, pointerEvents: 'box-none' },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  photoShade: { top: '45%' },
  lowShade: { height: 80 },
  heading: { marginHorizontal: 16, marginBottom: 12 },
  // Clear of the buttons.
  news: { paddingBottom: 110 },
});
