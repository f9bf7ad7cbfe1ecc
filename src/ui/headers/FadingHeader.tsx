import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { RemotePicture } from '../images/RemotePicture';
import { Text } from '../text/Text';
import { layers, over } from './scrolling';

export const FADING_HEADER_HEIGHT = 300;

const { dark_background, page_background } = brand.colors;
const shade = [withOpacity(dark_background, 0.35), withOpacity(dark_background, 0.55), page_background] as const;

interface Props {
  title: string;
  /** An address. */
  picture?: string;
  /** Of the page, whose contents begin below the header. */
  scrollY: Animated.Value;
}

/** A picture and a title behind the top of a page under a bar. They fade while the first cards pass over them. */
export function FadingHeader({ title, picture, scrollY }: Props) {
  return (
    <Animated.View
      style={[
        layers.band,
        styles.header,
        !picture && styles.plain,
        { opacity: over(scrollY, 0, FADING_HEADER_HEIGHT)(1, 0) },
      ]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: over(scrollY, 0, 100)(1, 0) }]}>
        <RemotePicture uri={picture} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <LinearGradient colors={shade} locations={[0, 0.6, 1]} style={StyleSheet.absoluteFill} />
      <Text role="heading" variant="h1" color="white" align="center" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: FADING_HEADER_HEIGHT,
    justifyContent: 'center',
    padding: 16,
    paddingBottom: 60,
    pointerEvents: 'none',
  },
  plain: { backgroundColor: dark_background },
  title: { fontSize: 40, lineHeight: 50 },
});
