/*
 * Draws the picture and title that lie behind a challenge's page and fade as it scrolls. The
 * caller owns the scroll value and drives it, and the header only derives its opacity from it. The
 * gradient ends in the page's own background colour, so the picture runs into the page without an
 * edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { layers, over } from '@/ui/headers/scrolling';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';

/**
 * Serves both as the height and as the scroll distance over which the opacity goes from 1 to 0, so
 * the two change together.
 */
export const HEADER_HEIGHT = 300;

const { dark_background, page_background } = brand.colors;

interface Props {
  challenge: ChallengeRecord;
  scrollY: Animated.Value;
}

/** The challenge's picture and title, behind its page. They fade while the first cards pass over them. */
export function InfoHeader({ challenge: { title, header }, scrollY }: Props) {
  return (
    <Animated.View style={[layers.band, styles.header, { opacity: over(scrollY, 0, HEADER_HEIGHT)(1, 0) }]}>
      <RemotePicture uri={header} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[withOpacity(dark_background, 0.5), withOpacity(dark_background, 0.35), page_background]}
        locations={[0, 0.65, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Text role="heading" variant="h1" size={40} color="white" align="center" numberOfLines={3}>
        {title}
      </Text>
    </Animated.View>
  );
}

/**
 * Touches pass through to what lies around the header. The larger padding at the bottom lifts the
 * centred title by 22 points, half of 60 less 16.
 */
const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    justifyContent: 'center',
    padding: 16,
    paddingBottom: 60,
    backgroundColor: dark_background,
    pointerEvents: 'none',
  },
});
