import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { tellScroll } from '@/platform/tellScroll';
import { PullToRefresh } from '../lists/PullToRefresh';
import { useUncovered } from '../lists/useReturn';
import { Text } from '../text/Text';
import { HeaderPicture } from './HeaderPicture';
import { layers, over, trackScroll } from './scrolling';

const HEIGHT = 300;

const { dark_background, page_background } = brand.colors;
const shade = [0.35, 0.35, 0].map((opacity) => withOpacity(dark_background, opacity)) as [string, string, string];
/** Behind the title only, which may lie over a picture's sun. */
const titleShade = [0, 0.08, 0.24, 0.32, 0.24, 0.08, 0].map((opacity) => withOpacity(dark_background, opacity)) as [
  string,
  string,
];
const foot = [withOpacity(page_background, 0), page_background] as const;

interface Props {
  title: string;
  /** The name of one of the edition's pictures, or an address. */
  picture?: string | null;
  /** A smaller title over half of the picture, for a tab that has other bars above it. So it also is without one. */
  compact?: boolean;
  onRefresh?: () => unknown;
  /** What its top is about. Once that is another, the page begins anew. */
  topic?: number;
  /** Cards, one below the other. */
  children: ReactNode;
}

/** A tab's page whose cards pass over a large picture and title, which fade meanwhile. */
export function FadingHeaderPage({ title, picture, compact = !picture, onRefresh, topic, children }: Props) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  useUncovered(() => tellScroll(page.current));
  const seen = useRef(topic);
  useEffect(() => {
    if (seen.current !== undefined && topic !== seen.current) page.current?.scrollTo({ y: 0, animated: false });
    seen.current = topic;
  }, [topic]);
  return (
    <View style={styles.page}>
      <View style={[layers.band, styles.header, !picture && styles.plainHeader]}>
        <Animated.View style={[styles.cover, styles.dark, { opacity: over(scrollY, 0, 100)(1, 0) }]}>
          {picture ? <HeaderPicture source={picture} /> : null}
        </Animated.View>
        <Animated.View style={[styles.cover, { opacity: over(scrollY, 100, HEIGHT)(1, 0) }]}>
          <LinearGradient colors={shade} locations={[0, 2 / 3, 1]} style={styles.cover} />
          <LinearGradient colors={foot} locations={[2 / 3, 1]} style={styles.cover} />
        </Animated.View>
        <Animated.View
          style={[styles.title, compact && styles.compactTitle, { opacity: over(scrollY, 0, HEIGHT)(1, 0) }]}
        >
          {picture ? <LinearGradient colors={titleShade} style={styles.cover} /> : null}
          <Text
            role="heading"
            variant="h1"
            onPicture
            align="center"
            numberOfLines={compact ? 2 : 3}
            maxFontSizeMultiplier={compact ? undefined : 1.5}
            style={!compact && styles.name}
          >
            {title}
          </Text>
        </Animated.View>
      </View>
      <Animated.ScrollView
        ref={page}
        tabIndex={0}
        refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={trackScroll(scrollY)}
        contentContainerStyle={[styles.content, compact && styles.compactContent]}
      >
        {children}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: page_background },
  header: { height: HEIGHT, pointerEvents: 'none' },
  plainHeader: { height: HEIGHT / 2 },
  cover: StyleSheet.absoluteFill,
  dark: { backgroundColor: dark_background },
  title: { height: 240, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  compactTitle: { height: HEIGHT / 2 },
  name: { fontSize: 40 },
  content: { gap: 12, padding: 16, paddingTop: HEIGHT, paddingBottom: 50 },
  compactContent: { paddingTop: HEIGHT / 2 },
});
