import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';

const LINE = 20;
const MOST_LINES = 3;
/** Of a letter, on average. */
const WIDTH = brand.fonts.body.fontSize / 2;

interface Props {
  text?: string | null;
  /** What the cards of its row say: each keeps as many lines, so that all pictures end at the same height. */
  row: readonly (string | null | undefined)[];
  /** Of these cards. */
  cardStyle?: StyleProp<ViewStyle>;
}

/** What a card says under its name. */
export function Slogan({ text, row, cardStyle }: Props) {
  const textScale = useTextScale();
  const width = Number(StyleSheet.flatten(cardStyle)?.width) - 2 * 12;
  const longest = Math.max(0, ...row.map((one) => one?.length ?? 0));
  const lines = row.length > 1 ? Math.min(MOST_LINES, Math.ceil((longest * WIDTH * textScale) / width)) : 0;
  if (!text && !lines) return null;
  return (
    <Text
      onPicture
      numberOfLines={MOST_LINES}
      style={lines > 0 && { lineHeight: LINE, minHeight: lines * LINE * textScale }}
    >
      {text}
    </Text>
  );
}
