import type { TextStyle, ViewStyle } from 'react-native';
import { withOpacity } from '@/lib/color';
import type { Colors } from './colors';
import { fonts } from './fonts';

function markdown(colors: Colors, bodySize: number, headingSizes: number[]) {
  const sized = (font: TextStyle, fontSize: number) => ({
    ...font,
    fontSize,
    lineHeight: Math.round(fontSize * 1.45),
    color: colors.text.dark,
    fontWeight: 'normal' as const,
    fontStyle: 'normal' as const,
  });
  const heading = (level: number) => sized(fonts.header, headingSizes[level - 1] ?? bodySize);
  const text = sized(fonts.body, bodySize);
  return {
    text,
    li: text,
    strong: sized(fonts.header, bodySize),
    em: sized(fonts.italic, bodySize),
    link: { ...text, color: colors.text.link, textDecorationLine: 'underline' } satisfies TextStyle,
    h1: heading(1),
    h2: heading(2),
    h3: heading(3),
    h4: heading(4),
    h5: heading(5),
    h6: heading(6),
  };
}

interface Shape {
  radius: number;
  pillRadius: number;
  outlinedFields?: boolean;
  squarePictures?: boolean;
  largeProductText?: boolean;
}

export function createStyles(colors: Colors, shape: Shape) {
  const { radius, pillRadius, outlinedFields, squarePictures, largeProductText } = shape;
  const shade = (opacity: number) => withOpacity(colors.dark_background, opacity);
  const shadow = { boxShadow: `0 1px 2px ${shade(0.07)}, 0 4px 14px ${shade(0.08)}` } satisfies ViewStyle;
  const card = { ...shadow, backgroundColor: colors.container_background } satisfies ViewStyle;
  return {
    shadow,
    /** Of a bar over what scrolls. It falls on nothing above, where the status bar's strip has the bar's colour. */
    barShadow: { zIndex: 1, boxShadow: '0 6px 8px -4px rgba(0, 0, 0, 0.12)' } satisfies ViewStyle,
    shadowedRoundedCard: { ...card, borderRadius: radius },
    /** A card that is a picture with white text on it. */
    pictureCard: {
      ...(squarePictures ? { borderRadius: 0 } : { ...shadow, borderRadius: radius }),
      backgroundColor: colors.dark_background,
    } satisfies ViewStyle,
    /** The ground of a text field, and of a row that is pressed to change its value. */
    field: {
      borderRadius: pillRadius,
      ...(outlinedFields
        ? { borderWidth: 1, borderColor: colors.grey, backgroundColor: colors.page_background }
        : { backgroundColor: colors.input_background }),
    } satisfies ViewStyle,
    /** The frame of a card in a feed. */
    flowCard: { ...card, borderRadius: 10 },
    /** The band that holds a tab's big title. */
    heroTopBar: {
      // Grows with a large title, whose tails would be cut.
      minHeight: 36,
      paddingHorizontal: 16,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    } satisfies ViewStyle,
    productDescriptionMarkdown: markdown(colors, largeProductText ? 16 : 14, [20, 20, 16, 16]),
    campaignChallengeDescriptionMarkdown: markdown(colors, 14, [20, 16, 16]),
    lifoResultMarkdown: markdown(colors, 14, [20, 16, 16, 12, 12, 14]),
  };
}
