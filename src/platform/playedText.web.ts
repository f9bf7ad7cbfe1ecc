import type { ForwardRefRenderFunction } from 'react';
import { StyleSheet, Text, TextInput, type TextProps } from 'react-native';

/** The address can play a phone whose member has set a larger text: `?text=1.3`. */
export const textScale = Number(new URLSearchParams(location.search).get('text')) || 1;

function enlarged({ allowFontScaling, maxFontSizeMultiplier, ...props }: TextProps): TextProps {
  const scale = allowFontScaling === false ? 1 : Math.min(textScale, maxFontSizeMultiplier || textScale);
  const style = { ...StyleSheet.flatten(props.style) };
  for (const size of ['fontSize', 'lineHeight', 'letterSpacing'] as const) {
    if (style[size]) style[size] *= scale;
  }
  return { ...props, style };
}

/** A phone enlarges every text as it draws it, which a browser leaves undone. */
export function enlargeTexts(): void {
  const components = [Text, TextInput] as unknown as { render: ForwardRefRenderFunction<unknown, TextProps> }[];
  for (const component of components) {
    const { render } = component;
    component.render = (props, ref) => render(enlarged(props), ref);
  }
}
