import { Children, isValidElement, type ReactNode, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { brand } from '@/config/style';
import { amountText } from '@/i18n/unitTexts';

export interface TextProps extends NativeTextProps {
  /** One of the edition's text styles. */
  variant?: keyof typeof brand.fonts;
  color?: string;
  /** White, and readable on any photo. */
  onPicture?: boolean;
  size?: number;
  align?: 'left' | 'center' | 'right';
  ref?: Ref<NativeText>;
}

function canDraw(child: ReactNode): boolean {
  if (Array.isArray(child)) return child.every(canDraw);
  if (typeof child === 'number') return Number.isFinite(child);
  return typeof child !== 'object' || child === null || isValidElement(child);
}

/** Writes numbers as the member's language does. */
const written = (child: ReactNode): ReactNode =>
  typeof child === 'number' ? amountText(child) : Array.isArray(child) ? child.map(written) : child;

/** Without what an odd reply put in a text's place: a record, which React cannot draw, or a number that is none. */
const readable = (children: ReactNode): ReactNode =>
  written(canDraw(children) ? children : Children.toArray([children].flat(9).filter(canDraw)));

/** The photo may be bright just where a text stands, also under a veil. */
export const pictureShadow = {
  textShadowColor: 'black',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
} satisfies TextStyle;

/** A text with a limit of lines cuts its shadow too, so it reaches over its parent's sides. */
const onPictureStyle = { ...pictureShadow, maxWidth: '120%', marginHorizontal: -4, paddingHorizontal: 4 } as const;

/** Text in the edition's typeface. A text inside another does not inherit: give it its own variant and colour. */
export function Text({
  variant = 'body',
  onPicture,
  color = onPicture ? brand.colors.white : brand.colors.text.dark,
  size,
  align,
  style,
  children,
  ...rest
}: TextProps) {
  return (
    <NativeText
      {...rest}
      style={[
        brand.fonts[variant],
        { color },
        onPicture && onPictureStyle,
        size ? { fontSize: size } : null,
        align && { textAlign: align },
        style,
      ]}
    >
      {readable(children)}
    </NativeText>
  );
}
