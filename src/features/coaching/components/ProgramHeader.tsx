/*
 * Draws the picture, shade and product name that lie at the top of a program's page. It holds no
 * state: the page passes in its animated scroll position, from which each of the three layers
 * takes its own opacity. The header is laid out absolutely and takes no touches, so it neither
 * pushes the page down nor blocks it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { HeaderPicture } from '@/ui/headers/HeaderPicture';
import { over } from '@/ui/headers/scrolling';
import { Text } from '@/ui/text/Text';

export const HEADER_HEIGHT = 300;

const { dark_background, page_background } = brand.colors;
/**
 * One colour for each of the gradient's three locations. The last is the page's own background, so
 * the lower edge runs into the page without a seam.
 */
const shade = [withOpacity(dark_background, 0.35), withOpacity(dark_background, 0.55), page_background] as const;

interface Props {
  program: ActiveProgramRecord;
  scrollY: Animated.Value;
}

/** Lies behind the top of the program's page, and fades as the page moves over it. */
export function ProgramHeader({ program: { product, header_image }, scrollY }: Props) {
  // The ranges follow each other: the picture fades over the first 100 points and the shade from
  // 100 to 300, while the name takes the whole way.
  return (
    <Animated.View style={styles.header}>
      <Animated.View style={[styles.cover, { opacity: over(scrollY, 0, 100)(1, 0) }]}>
        <HeaderPicture source={header_image} />
      </Animated.View>
      <Animated.View style={[styles.cover, { opacity: over(scrollY, 100, HEADER_HEIGHT)(1, 0) }]}>
        <LinearGradient colors={shade} locations={[0, 0.6, 1]} style={styles.cover} />
      </Animated.View>
      <Animated.View style={[styles.title, { opacity: over(scrollY, 0, HEADER_HEIGHT)(1, 0) }]}>
        <Text role="heading" variant="h1" color="white" align="center" numberOfLines={3} style={styles.name}>
          {product}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_HEIGHT, pointerEvents: 'none' },
  cover: StyleSheet.absoluteFill,
  title: { height: 240, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  name: { fontSize: 40, lineHeight: 50 },
});
