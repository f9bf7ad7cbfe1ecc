import { fontFamily } from '@/platform/fonts';

type FontFile = number | string;

/** Where a typeface has no italic, the regular face stands in. */
export type Typeface = { regular: FontFile; medium: FontFile; bold: FontFile; italic?: FontFile };

export const fontFiles = ({ regular, medium, bold, italic = regular }: Typeface) => ({
  'Brand-Regular': regular,
  'Brand-Medium': medium,
  'Brand-Bold': bold,
  'Brand-Italic': italic,
});

const face = (name: keyof ReturnType<typeof fontFiles>) => (fontSize: number) => ({
  fontFamily: fontFamily(name),
  fontSize,
  includeFontPadding: false,
});

const regular = face('Brand-Regular');
const medium = face('Brand-Medium');
const bold = face('Brand-Bold');

/**
 * Texts are 28, 20, 16, 14 or 12, so that pages look alike; what is larger is a figure, what is smaller stands in charts.
 * Each weight is a family of its own: for bold text pick a bold style, never `fontWeight`.
 */
export const fonts = {
  h1: bold(28),
  h2: bold(20),
  h3: bold(20),
  h4: bold(20),
  h5: bold(16),
  h6: bold(14),
  h7: bold(14),
  h8: bold(12),
  h9: bold(10),
  largeHeader: bold(34),
  header: bold(16),
  title: bold(20),
  subTitle: medium(14),
  body: { ...regular(14), letterSpacing: 0.1 },
  large_body: regular(16),
  smallBody: regular(12),
  text: regular(14),
  italic: face('Brand-Italic')(14),
  smallLabel: medium(12),
  group: regular(14),
  groupBold: bold(14),
  button: medium(14),
  largeButton: bold(16),
  tabTitle: medium(14),
  tabText: medium(12),
};
