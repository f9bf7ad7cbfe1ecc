import type { ImageSourcePropType } from 'react-native';
import { withOpacity } from '@/lib/color';
import type { Motif } from './art/motifs';
import { createColors, type Palette } from './colors';
import { fontFiles, fonts, type Typeface } from './fonts';
import { highFive, type Icon, icons } from './icons';
import { type IllustrationName, isIllustration } from './illustrations';
import last_three from './sounds/last_three.wav';
import start_stop from './sounds/start_stop.wav';
import { createStyles } from './styles';

export type ImageName = keyof typeof icons | IllustrationName;

type ThemeImage = Icon | { illustration: IllustrationName } | { file: ImageSourcePropType };

/** The start screen, and the sign-in forms. */
type SignInLook = {
  /** Whether buttons and fields stand at the foot, as wide as the screen, and leave the picture free. */
  atFoot?: boolean;
  /** Whether the fields are solid instead of see-through. */
  solidFields?: boolean;
  /** The start screen's logotype, which stands in its middle unless it is `onTop`. */
  logotype?: { picture?: ImageName; onTop?: boolean };
};

/** The store's pages of products and channels. */
type ProductPageLook = {
  /** The colour of headings; by default that of text. */
  headings?: 'primary';
  /** The colour of a product's pitch and tags; by default that of secondary text. */
  pitch?: 'primary';
  /** Whether running text is larger. */
  largeText?: boolean;
};

/** The store's cards of products. */
type ProductCardLook = {
  /** On a shelf; by default three quarters of the screen. */
  shelfWidth?: number;
  shelfHeight?: number;
  /** In the list of a whole category. */
  listHeight?: number;
};

/** All that an edition says about how it looks. */
export type Look = {
  palette: Palette;
  typeface: Typeface;
  /** The corner radius of cards. */
  radius: number;
  /** The corner radius of all controls. Without one, buttons have 8, and fields and chips are rounder. */
  controlRadius?: number;
  /** Whether text fields have an outline. */
  outlinedFields?: boolean;
  /** How the titles of buttons are written. */
  buttonCase?: 'uppercase' | 'none';
  /** Whether pictures have square corners instead of those of buttons and cards. */
  squarePictures?: boolean;
  signIn?: SignInLook;
  /** Over the day strip: the title's text style, and how "Show today" is written if not like a button. */
  dayStrip?: { title?: keyof typeof fonts; todayCase?: 'uppercase' };
  /** Whether a workout's duration stands on a capsule of `primary`. */
  durationCapsule?: boolean;
  /** Whether bars have square corners, and curves are lines without a fill. */
  plainCharts?: boolean;
  productPage?: ProductPageLook;
  /** Whether exercises are filmed in a square. */
  squareExerciseVideos?: boolean;
  /** Whether the list of groups stands on its tab's own ground instead of on a page. */
  groupsOnTab?: boolean;
  /** Whether the banner over other members' groups is bright, with dark texts. */
  brightGroupBanner?: boolean;
  productCards?: ProductCardLook;
  /** The picture that congratulates after a workout. */
  workoutDone?: { picture: ImageName; height: number };
  /** The pattern of the sign-in background and of header pictures. */
  motif: Motif;
  /** Files that replace built-in pictures: `import logotype from './logotype.png'`, then `images: { logotype }`. */
  images?: Partial<Record<ImageName, ImageSourcePropType>>;
  /** Draws a boost as a hand, for the editions whose texts call it a "High Five". */
  highFives?: boolean;
};

export const baseLook: Omit<Look, 'typeface'> & Partial<Look> = {
  palette: { primary: '#1433FF', highlight: '#0B7568', deep: '#151A2D', accent: '#7CD4FF' },
  radius: 12,
  motif: 'rings',
};

const spacing = { smallest: 4, small: 8, medium: 12, large: 16, larger: 20, largest: 32 };

const findImage =
  (files: Look['images'] = {}, own: Partial<Record<ImageName, Icon>> = {}) =>
  (name: ImageName): ThemeImage => {
    const file = files[name];
    if (file) return { file };
    return isIllustration(name) ? { illustration: name } : (own[name] ?? icons[name]);
  };

export function createStyle({ palette, typeface, radius, motif, images, highFives, ...look }: typeof baseLook) {
  const colors = createColors(palette);
  const {
    controlRadius = 8,
    buttonCase = 'none',
    outlinedFields,
    squarePictures,
    durationCapsule,
    plainCharts,
    productPage = {},
    brightGroupBanner,
  } = look;
  const pillRadius = look.controlRadius ?? 16;
  return {
    colors,
    fonts,
    fontFiles: typeface ? fontFiles(typeface) : {},
    /** The corner radius of cards. */
    radius,
    /** The corner radius of buttons. */
    controlRadius,
    /** The corner radius of chips, labels and chosen days. A text field stands on `styles.field`. */
    pillRadius,
    /** The corner radius of small pictures. A card that is a picture is a `styles.pictureCard`. */
    pictureRadius: squarePictures ? 0 : controlRadius,
    buttonCase,
    /** `radius` is that of the forms' large fields and buttons, which have round ends. */
    signIn: { ...look.signIn, radius: look.controlRadius ?? 25 },
    dayStrip: { title: 'h5' as const, todayCase: buttonCase, ...look.dayStrip },
    durationCapsule,
    plainCharts,
    productPage: {
      headings: productPage.headings ? colors.primary : colors.text.dark,
      pitch: productPage.pitch ? colors.primary : colors.light_text,
    },
    exerciseVideoRatio: look.squareExerciseVideos ? 1 : 1.33,
    groupsPage: look.groupsOnTab ? 'transparent' : colors.container_background,
    groupBanner: brightGroupBanner
      ? { tint: withOpacity(colors.accent, 0.9), ink: colors.text.dark }
      : { tint: withOpacity(colors.gradients.header.end, 0.7), ink: colors.white },
    productCards: { shelfHeight: 210, listHeight: 230, ...look.productCards },
    workoutDone: look.workoutDone ?? { picture: 'rockets_and_stars', height: 170 },
    motif,
    styles: createStyles(colors, {
      radius,
      pillRadius,
      outlinedFields,
      squarePictures,
      largeProductText: productPage.largeText,
    }),
    /** Finds what `Picture` draws. */
    imageOf: findImage(images, highFives ? highFive : {}),
    margins: spacing,
    paddings: spacing,
    imageSize: { small: 15, medium: 30, large: 45 },
    sounds: { start_stop, last_three },
  };
}
