import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { textOf } from '@/lib/text';
import { largestGrowth } from '../text/largestGrowth';

const { dark_background } = brand.colors;
/** Slowly at both ends, so that no line shows. */
const SLOWLY = [0, 0.04, 0.16, 0.35, 0.58, 0.79, 0.94, 1];
const shades = (shares: number[]) =>
  shares.map((share) => withOpacity(dark_background, share)) as [string, string, ...string[]];
const upwards = shades(SLOWLY);
/** Where the texts end, it is still as dark as white letters need. */
const sideways = {
  colors: shades([1, 1, 0.94, 0.72, 0.42, 0.2, 0.06, 0]),
  locations: [0, 0.66, 0.68, 0.73, 0.78, 0.83, 0.9, 1] as [number, number, ...number[]],
};

/** How far the picture runs out before the texts' ground. */
const EDGE = 24;
/** How much of a wide card its texts may take, in percent, and how far the picture runs out after them. */
const SHARE = 58;
const FADING = 26;
/** The picture begins where the dark ground of the shortest texts ends. */
const BEGINNING = 39;

interface Props {
  /** To the left of the picture, for cards that are too low for texts below it. */
  beside?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** White texts on a dark ground, into which the picture above or beside them runs out. Its parent cuts the edges. */
export const ShadedTexts = ({ beside, style, children }: Props) => (
  <View style={[styles.texts, style, beside ? styles.left : styles.ground]}>
    {beside ? (
      <LinearGradient {...sideways} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rightEdge} />
    ) : (
      <LinearGradient colors={upwards} style={styles.topEdge} />
    )}
    {children}
  </View>
);

/**
 * The `maxFontSizeMultiplier` of a title beside the picture of a card between a page's margins: its widest word must not
 * break. `taken` is what the card's padding, and whatever stands before the title, need of the room.
 */
export const growthBeside = (title: string, variant: 'h2' | 'h3' | 'h5', taken: number): number =>
  largestGrowth(
    textOf(title),
    brand.fonts[variant].fontSize,
    ((Dimensions.get('window').width - 2 * 16) * SHARE) / 100 - taken,
  );

const styles = StyleSheet.create({
  texts: { pointerEvents: 'box-none' },
  // The first line stands where the picture has just run out.
  ground: { paddingTop: 0, backgroundColor: dark_background },
  left: {
    flexGrow: 1,
    alignSelf: 'flex-start',
    minWidth: `${BEGINNING / 0.66}%`,
    maxWidth: `${SHARE + FADING}%`,
    justifyContent: 'flex-end',
    paddingRight: `${FADING}%`,
  },
  topEdge: { position: 'absolute', top: -EDGE, left: 0, right: 0, height: EDGE, pointerEvents: 'none' },
  rightEdge: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

/** Where the picture of a card or header stands: before its texts, in a column. */
export const picturePlace = StyleSheet.create({
  aboveTexts: { flex: 1 },
  // The card's edge cuts what is beyond it. So whoever is in the middle stands clear of the dark.
  besideTexts: { position: 'absolute', top: 0, left: `${BEGINNING}%`, right: -24, bottom: 0 },
});
