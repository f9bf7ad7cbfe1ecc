import { PixelRatio, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Text, type TextProps } from './Text';

/** The font size that the system's font scale turns back into `size`. */
export const withoutFontScale = (size: number): number => Math.round(size / PixelRatio.getFontScale());

/** A text that keeps its designed size whatever the system's font scale, for places that cannot grow. */
export function ScalingText({ style, ...rest }: TextProps) {
  const size = StyleSheet.flatten(style)?.fontSize || rest.size || (rest.variant && brand.fonts[rest.variant].fontSize);
  return <Text {...rest} style={[style, { fontSize: withoutFontScale(size || 14) }]} />;
}
