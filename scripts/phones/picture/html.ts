import { basename } from 'node:path';
import type { Fonts } from '../layout/fonts';

/** Asked for as the app asks for all files of its bundle. */
export const fontFaces = ({ files }: Fonts) =>
  [...files].map(
    ([family, file]) => `@font-face{font-family:'${family}';src:url('http://bundle/font?hash=${basename(file)}')}`,
  );

/** Colours come as numbers: their opacity, red, green and blue in a byte each. */
export function colorOf(value: unknown): string | undefined {
  if (typeof value !== 'number') return undefined;
  const [opacity = 0, ...rgb] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgba(${rgb},${(opacity / 255).toFixed(3)})`;
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
export const escapeText = (text: string) => text.replace(/[&<"]/g, (char) => ENTITIES[char] ?? char);

export function tag(name: string, attributes: Record<string, unknown>, inner = ''): string {
  const given = Object.entries(attributes).filter(([, value]) => value != null);
  return `<${name}${given.map(([key, value]) => ` ${key}="${escapeText(String(value))}"`).join('')}>${inner}</${name}>`;
}

/** Leaves out what has no value. */
export const css = (rules: Record<string, string | number | undefined>) =>
  Object.entries(rules)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}:${value}`)
    .join(';');
