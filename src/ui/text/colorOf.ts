import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** The colour that a text style sets, for what is drawn beside the text. */
export function colorOf(style: StyleProp<TextStyle>): string | undefined {
  const color = StyleSheet.flatten(style)?.color;
  return typeof color === 'string' ? color : undefined;
}
