import { Children, isValidElement, type ReactNode, type Ref } from 'react';
import {
  Dimensions,
  Text as NativeText,
  type TextProps as NativeTextProps,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { brand } from '@/config/style';
import { amountText } from '@/i18n/unitTexts';
import { largestGrowth } from './largestGrowth';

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

/**
 * What is centred doesn't end in a line of one short word: it takes the word before along, if both have room also on a narrow phone.
 * In a larger text they may have none, and a word would break. What is copied keeps plain spaces, and so does a
 * browser's page, by which it is searched.
 */
const withoutOrphans = (children: ReactNode, isCopied?: boolean): ReactNode =>
  typeof children === 'string' && Platform.OS !== 'web' && !isCopied && Dimensions.get('window').fontScale <= 1.2
    ? children.replace(/^(.{20,} )(?=.{1,15}$)(\S+) (\S+)$/gm, '$1$2\u00A0$3')
    : children;

/** A heading of several lines doesn't leave one short word to the last. */
const evenLines = Platform.select<NativeTextProps>({
  ios: { lineBreakStrategyIOS: 'push-out' },
  android: { textBreakStrategy: 'balanced' },
  // "balance" breaks words in a narrow place, and `textWrap` lets a text of one line have more.
  default: { style: { textWrapStyle: 'pretty' } as TextStyle },
});

/** The photo may be bright just where a text stands, also under a veil. */
export const pictureShadow = {
  textShadowColor: 'black',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
} satisfies TextStyle;

/** A text with a limit of lines cuts its shadow too, so its padding reaches over its parent's sides. */
const onPictureStyle = {
  ...pictureShadow,
  boxSizing: 'content-box',
  maxWidth: '100%',
  marginHorizontal: -4,
  paddingHorizontal: 4,
} as const;

/** A larger text makes a heading grow for as long as its longest word has room between a page's margins. */
function growthOf({ role, maxFontSizeMultiplier: limit, children }: TextProps, style: StyleProp<TextStyle>) {
  if (role !== 'heading' || typeof children !== 'string') return limit;
  const { fontSize = 14, textTransform } = StyleSheet.flatten(style) ?? {};
  const shown = textTransform === 'uppercase' ? children.toUpperCase() : children;
  const growth = largestGrowth(shown, fontSize, Dimensions.get('window').width - 2 * 16);
  return limit ? Math.min(limit, growth) : growth;
}

/** Text in the edition's typeface. A text inside another does not inherit: give it its own variant and colour. */
export function Text(props: TextProps) {
  const { variant = 'body', onPicture, size, align, style, children, color: ownColor, ...rest } = props;
  const even = (size ?? brand.fonts[variant].fontSize) >= 20 ? evenLines : undefined;
  const color = ownColor ?? (onPicture ? brand.colors.white : brand.colors.text.dark);
  const look = [
    brand.fonts[variant],
    { color },
    onPicture && onPictureStyle,
    size ? { fontSize: size } : null,
    align && { textAlign: align },
    even?.style,
    style,
  ];
  return (
    <NativeText {...even} {...rest} maxFontSizeMultiplier={growthOf(props, look)} style={look}>
      {align === 'center' ? withoutOrphans(readable(children), rest.selectable) : readable(children)}
    </NativeText>
  );
}
