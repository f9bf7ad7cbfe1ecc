import type { Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { brand } from '@/config/style';

export interface TextProps extends NativeTextProps {
  /** One of the edition's text styles. */
  variant?: keyof typeof brand.fonts;
  color?: string;
  size?: number;
  align?: 'left' | 'center' | 'right';
  ref?: Ref<NativeText>;
}

/** Text in the edition's typeface. A text inside another does not inherit: give it its own variant and colour. */
export function Text({ variant = 'body', color = brand.colors.text.dark, size, align, style, ...rest }: TextProps) {
  return (
    <NativeText
      {...rest}
      style={[brand.fonts[variant], { color }, size ? { fontSize: size } : null, align && { textAlign: align }, style]}
    />
  );
}
