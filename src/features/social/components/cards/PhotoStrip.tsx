/*
 * Shows pictures as pages of a horizontal strip, with a dot for each when there are several.
 * Scrolling feeds two things: an animated offset that fades the dots smoothly, and a rounded page
 * number that turning by other input starts from. Both are measured in page widths, so the
 * measured width ties pictures, dots and page turns together. Pressing a picture opens it in the
 * lightbox.
 */
import { useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { usePagerInput } from '@/platform/usePagerInput';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { nativeDriver } from '@/ui/motion/nativeDriver';

const HEIGHT = 250;

/** A post's pictures, one to a page. */
export function PhotoStrip({ addresses }: { addresses: readonly string[] }) {
  const window = useWindowDimensions();
  // The window's width is a first guess, so that the pictures have a size before layout reports
  // the real one.
  const [width, setWidth] = useState(window.width);
  // Created once through the state initializer; a new value on each render would lose the scroll
  // position the dots follow.
  const [offset] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const frame = useRef<View>(null);
  const strip = useRef<ScrollView>(null);
  // The index serves as the key because the same address may occur twice in a post.
  const photos = addresses.map((uri, index) => ({ uri, index }));

  // Counts from the current page: with a width of 400, page 1 and one page forward, it scrolls to
  // 800.
  const turn = (pages: number) => strip.current?.scrollTo({ x: (page + pages) * width });
  usePagerInput(frame, { onTurn: turn, onStep: turn });

  // Sized by the window and not by the strip, less 20 in each direction.
  const open = (imageSource: string) =>
    ReactNavigationActions.image_lightbox({ imageSource, width: window.width - 20, height: window.height - 20 });

  // Full at its own page and 0.3 a page away. At a width of 400, dot 1 has the range 0, 400, 800,
  // so an offset of 200 gives 0.65. Without the clamp the line would run on below 0.3 for pages
  // further off.
  const dotOpacity = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((at) => at * width),
      outputRange: [0.3, 1, 0.3],
      extrapolate: 'clamp',
    });

  return (
    // A screen that is covered has no width in a browser.
    <View ref={frame} onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      <Animated.ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event<{ contentOffset: { x: number } }>(
          [{ nativeEvent: { contentOffset: { x: offset } } }],
          {
            useNativeDriver: nativeDriver,
            // Rounds to the nearest page, so the number changes halfway: at a width of 400, an
            // offset of 180 is still page 0 and 220 is page 1.
            listener: ({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width)),
          },
        )}
        style={styles.strip}
      >
        {photos.map(({ uri, index }) => (
          <Touchable
            key={index}
            label={strings('feed.picture_of', { number: index + 1, total: photos.length })}
            pressedOpacity={1}
            onPress={() => open(uri)}
          >
            <RemotePicture uri={uri} style={{ width, height: HEIGHT }} />
          </Touchable>
        ))}
      </Animated.ScrollView>
      {photos.length > 1 ? (
        <View style={styles.dots}>
          {photos.map(({ index }) => (
            <Animated.View key={index} style={[styles.dot, { opacity: dotOpacity(index) }]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: HEIGHT, backgroundColor: brand.colors.grey_background },
  dots: { position: 'absolute', bottom: 10, alignSelf: 'center', flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: brand.colors.white },
});
