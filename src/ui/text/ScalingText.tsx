import { StyleSheet, useWindowDimensions } from 'react-native';
import { brand } from '@/config/style';
import { Text, type TextProps } from './Text';

/** Gives the font size that the system's font scale turns back into the designed one, also after a change of it. */
export function useWithoutFontScale() {
  const { fontScale } = useWindowDimensions();
  return (size: number): number => Math.round(size / fontScale);
}

/** A text that keeps its designed size whatever the system's font scale, for places that cannot grow. */
export function ScalingText({ style, ...rest }: TextProps) {
  const { fontScale } = useWindowDimensions();
  const withoutFontScale = useWithoutFontScale();
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const size = fontSize || rest.size || (rest.variant && brand.fonts[rest.variant].fontSize);
  return (
    <Text
      {...rest}
      style={[
        style,
        { fontSize: withoutFontScale(size || 14) },
        lineHeight ? { lineHeight: lineHeight / fontScale } : null,
      ]}
    />
  );
}
