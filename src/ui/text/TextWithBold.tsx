import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { brand } from '@/config/style';
import { textOf } from '@/lib/text';
import { splitBold } from '@/lib/textPieces';
import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'children'> {
  text: string;
  boldStyle?: StyleProp<TextStyle>;
}

/** A text whose stretches between `<b>` and `</b>` are bold. No other tag means anything. */
export function TextWithBold({ text, boldStyle, ...rest }: Props) {
  return (
    <Text {...rest}>
      {splitBold(textOf(text)).map((piece) => (
        <NativeText key={piece.start} style={piece.bold && [{ fontFamily: brand.fonts.header.fontFamily }, boldStyle]}>
          {piece.text}
        </NativeText>
      ))}
    </Text>
  );
}
