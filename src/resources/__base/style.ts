import type { ImageSourcePropType } from 'react-native';
import type { Motif } from './art/motifs';
import { createColors, type Palette } from './colors';
import { fontFiles, fonts, type Typeface } from './fonts';
import { type Icon, icons } from './icons';
import { type IllustrationName, illustrationNames } from './illustrations';
import last_three from './sounds/last_three.wav';
import start_stop from './sounds/start_stop.wav';
import { createStyles } from './styles';

export type ImageName = keyof typeof icons | IllustrationName;

type ThemeImage = Icon | { illustration: IllustrationName } | { file: ImageSourcePropType };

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
  /** `atFoot`: the sign-in forms leave the picture behind them free. `plain`: there is none. */
  signIn?: 'centred' | 'atFoot' | 'plain';
  /** The pattern of the sign-in background and of header pictures. */
  motif: Motif;
  /** Files that replace built-in pictures: `import logotype from './logotype.png'`, then `images: { logotype }`. */
  images?: Partial<Record<ImageName, ImageSourcePropType>>;
};

export const baseLook: Omit<Look, 'typeface'> & Partial<Look> = {
  palette: { primary: '#1433FF', highlight: '#0B7568', deep: '#151A2D', accent: '#7CD4FF' },
  radius: 12,
  motif: 'rings',
};

const spacing = { smallest: 4, small: 8, medium: 12, large: 16, larger: 20, largest: 32 };

function createImages(files: Look['images'] = {}) {
  const images: Record<string, ThemeImage> = { ...icons };
  for (const illustration of Object.values(illustrationNames).flat()) images[illustration] = { illustration };
  for (const [name, file] of Object.entries(files)) images[name] = { file };
  return images as Record<ImageName, ThemeImage>;
}

export function createStyle({ palette, typeface, radius, motif, images, ...look }: typeof baseLook) {
  const colors = createColors(palette);
  const { controlRadius = 8, buttonCase = 'none', signIn = 'centred', outlinedFields } = look;
  const pillRadius = look.controlRadius ?? 16;
  return {
    colors,
    fonts,
    fontFiles: typeface ? fontFiles(typeface) : {},
    /** The corner radius of cards. */
    radius,
    /** The corner radius of buttons and small pictures. */
    controlRadius,
    /** The corner radius of chips, labels and chosen days. A text field stands on `styles.field`. */
    pillRadius,
    buttonCase,
    signIn,
    motif,
    styles: createStyles(colors, { radius, pillRadius, outlinedFields }),
    /** Draw one with `Picture`. */
    images: createImages(images),
    margins: spacing,
    paddings: spacing,
    imageSize: { small: 15, medium: 30, large: 45 },
    sounds: { start_stop, last_three },
  };
}
