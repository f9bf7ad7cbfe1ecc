import { createElement, type SVGProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { XmlProps } from 'react-native-svg';

// In a browser, metro.config.js puts this in place of react-native-svg: its shapes end at these same elements.

type Props = Omit<SVGProps<SVGElement>, 'style'> & { style?: StyleProp<ViewStyle>; collapsable?: boolean };

/** Takes a phone's styles. `collapsable`, which is for phones alone, comes from what is animated. */
const shape =
  (tag: string) =>
  ({ collapsable, style, ...props }: Props) =>
    createElement(tag, { ...props, style: StyleSheet.flatten(style) });

export const Circle = shape('circle');
export const Defs = shape('defs');
export const G = shape('g');
export const Line = shape('line');
export const LinearGradient = shape('linearGradient');
export const Path = shape('path');
export const RadialGradient = shape('radialGradient');
export const Rect = shape('rect');
export const Stop = shape('stop');
export const Text = shape('text');

export default shape('svg');

/** Draws a service's markup as a picture, in which nothing can run. */
export function SvgXml({ xml, width, height }: XmlProps) {
  const complete = xml?.includes('xmlns=') ? xml : xml?.replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"');
  const src = `data:image/svg+xml,${encodeURIComponent(complete ?? '')}`;
  return createElement('img', { src, alt: '', width, height });
}
