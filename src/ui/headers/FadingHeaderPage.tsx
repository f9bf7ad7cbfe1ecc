import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { tellScroll } from '@/platform/tellScroll';
import { picturePlace, ShadedTexts } from '../images/ShadedTexts';
import { PullToRefresh } from '../lists/PullToRefresh';
import { useUncovered } from '../lists/useReturn';
import { Text } from '../text/Text';
import { HeaderPicture } from './HeaderPicture';
import { layers, over, trackScroll } from './scrolling';
import { useLargeTitle } from './useLargeTitle';

const HEIGHT = 250;
const HEIGHT_WITHOUT_PICTURE = 170;
/** By then the cards have reached the title. */
const TITLE_COVERED = 60;

const { dark_background, page_background } = brand.colors;

interface Props {
  title: string;
  /** The name of one of the edition's pictures, or an address. Without one, the edition's pattern shows. */
  picture?: string | null;
  onRefresh?: () => unknown;
  /** What its top is about. Once that is another, the page begins anew. */
  topic?: number;
  /** Cards, one below the other. */
  children: ReactNode;
}

/** A tab's page whose cards pass over a picture and its title, which fade meanwhile. */
export function FadingHeaderPage({ title, picture, onRefresh, topic, children }: Props) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  useUncovered(() => tellScroll(page.current));
  const seen = useRef(topic);
  useEffect(() => {
    if (seen.current !== undefined && topic !== seen.current) page.current?.scrollTo({ y: 0, animated: false });
    seen.current = topic;
  }, [topic]);
  const onScroll = useLargeTitle(TITLE_COVERED);
  const height = picture ? HEIGHT : HEIGHT_WITHOUT_PICTURE;
  const heading = (
    <Text
      role="heading"
      variant="h1"
      onPicture
      align="center"
      numberOfLines={picture ? 3 : 2}
      maxFontSizeMultiplier={1.5}
    >
      {title}
    </Text>
  );
  return (
    <View style={styles.page}>
      <Animated.View
        style={[layers.band, layers.clipped, styles.header, { height, opacity: over(scrollY, 0, height)(1, 0) }]}
      >
        <View style={picturePlace.aboveTexts}>
          <HeaderPicture source={picture || 'class_background'} />
        </View>
        <ShadedTexts style={styles.title}>{heading}</ShadedTexts>
      </Animated.View>
      <Animated.ScrollView
        ref={page}
        tabIndex={0}
        refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={trackScroll(scrollY, onScroll)}
        contentContainerStyle={[styles.content, { paddingTop: height + 16 }]}
      >
        {children}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: page_background },
  header: { justifyContent: 'flex-end', backgroundColor: dark_background, pointerEvents: 'none' },
  title: { paddingHorizontal: 16, paddingBottom: 16 },
  content: { gap: 12, padding: 16, paddingBottom: 50 },
});
