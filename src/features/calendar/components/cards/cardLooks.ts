import type { TextStyle, ViewStyle } from 'react-native';
import { brand } from '@/config/style';

export type CardVariant = 'generic' | 'marvo' | 'fendra';

interface CardLook {
  frame: ViewStyle;
  /** The side of the picture, and the width of the box that holds a small card's icon. */
  picture: number;
  title: TextStyle;
  /** Whether the last line of an image card is drawn, and whether it falls back on the activity's name. */
  subtitle: 'orActivity' | 'ownWords' | 'none';
  /** The menu's second row is coloured, and says what it deletes. */
  loudMenu: boolean;
  skipKey: 'workout.skip_workout' | 'home.skip';
  /** Whether a workout that the member planned on their own can be skipped. */
  skipsOwnPlans: boolean;
  /** Whether a rest day has an icon of its own. */
  restIcon: boolean;
  /** Whether an injury's days stop counting at its end. */
  injuryEnds: boolean;
}

const { colors, fonts, styles } = brand;

const generic: CardLook = {
  frame: { ...styles.shadowedRoundedCard, padding: 10 },
  picture: 70,
  title: fonts.header,
  subtitle: 'orActivity',
  loudMenu: true,
  skipKey: 'workout.skip_workout',
  skipsOwnPlans: true,
  restIcon: false,
  injuryEnds: false,
};

export const cardLooks: Record<CardVariant, CardLook> = {
  generic,
  marvo: {
    ...generic,
    subtitle: 'ownWords',
    loudMenu: false,
    restIcon: true,
  },
  fendra: {
    frame: { backgroundColor: colors.container_background },
    picture: 54,
    title: fonts.h7,
    subtitle: 'none',
    loudMenu: false,
    skipKey: 'home.skip',
    skipsOwnPlans: false,
    restIcon: false,
    injuryEnds: true,
  },
};

/** The frame of Fendra's rows under the month calendar. */
export const raised: ViewStyle = { ...styles.shadowedRoundedCard, overflow: 'hidden', paddingRight: 10 };
