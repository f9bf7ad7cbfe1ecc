import type { ReactNode } from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { textOf } from '@/lib/text';
import { largestGrowth } from '../text/largestGrowth';

const { dark_background } = brand.colors;
/** How much of a wide card its texts may take, and the room after them, in percent. */
const SHARE = 58;
const GAP = 4;

interface Props {
  /** To the left of the picture, for cards that are too low for texts below it. */
  beside?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** White texts on a dark ground below or beside a picture. The edge is clean: a bright floor that fades looks smeared. */
export const ShadedTexts = ({ beside, style, children }: Props) => (
  <View style={[styles.texts, style, beside ? styles.left : styles.below]}>{children}</View>
);

/**
 * The `maxFontSizeMultiplier` of a title beside the picture of a card, by default between a page's margins: its widest word
 * must not break. `taken` is what the card's padding, and whatever stands before the title, need of the room.
 */
export const growthBeside = (
  title: string,
  variant: 'h2' | 'h3' | 'h5',
  taken: number,
  width = Dimensions.get('window').width - 2 * 16,
): number => largestGrowth(textOf(title), brand.fonts[variant].fontSize, (width * SHARE) / 100 - taken);

const styles = StyleSheet.create({
  texts: { backgroundColor: dark_background, pointerEvents: 'box-none' },
  below: { paddingTop: 12 },
  // As wide on each card, so that the pictures of a list begin in one line.
  left: {
    flexGrow: 1,
    alignSelf: 'flex-start',
    width: `${SHARE + GAP}%`,
    justifyContent: 'flex-end',
    paddingRight: `${GAP}%`,
  },
});

/**
 * Where the picture of a card or header stands: before its texts, in a column. Beside them it reaches a point out of its
 * card, whose ground would else show as a line where the phone rounds widths.
 */
export const picturePlace = StyleSheet.create({
  aboveTexts: { flex: 1 },
  besideTexts: { position: 'absolute', top: 0, left: `${SHARE + GAP}%`, right: -1, bottom: 0 },
  // It begins behind the texts' ground. So whoever is in its middle stands clear of what is in the card's corner.
  besideCorner: { position: 'absolute', top: 0, left: '51%', right: -1, bottom: 0 },
});
