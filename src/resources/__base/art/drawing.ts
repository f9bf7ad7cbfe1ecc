import type { LucideIcon } from 'lucide-react-native';
import type { EditionId } from '@/config/editions';
import type { Colors } from '../colors';
import type { Motif } from './motifs';

/** From the top down, or from the middle outwards while fading away. */
export type Gradient = { from: string; to: string } | { glow: string };

export type Shape = {
  d: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
  dash?: string;
  opacity?: number;
  transform?: string;
};

/** An icon laid over the shapes, centred on `x` and `y`. */
export type Glyph = { icon: LucideIcon; x: number; y: number; size: number; color: string };

export type Drawing = {
  size: [width: number, height: number];
  shapes: Shape[];
  glyph?: Glyph;
  /** How it meets a box of another shape; by default it is fitted inside. */
  fit?: 'cover' | 'stretch';
};

/** What an artist may draw with. `color` is the tint that the caller asked for. */
export type Paint = { colors: Colors; motif: Motif; edition: EditionId; color?: string };

export type Artist = (paint: Paint) => Drawing;

export const WHITE = '#FFFFFF';

export const fill = (d: string, paint: Shape['fill'], opacity?: number): Shape => ({ d, fill: paint, opacity });

export const line = (d: string, stroke: string, width: number, opacity?: number): Shape => ({
  d,
  stroke,
  width,
  opacity,
});

/** Filled, with its corners rounded off by a stroke of the same colour. */
export const soft = (d: string, color: string, width: number): Shape => ({ d, fill: color, stroke: color, width });

export const moved = (transform: string, shapes: Shape[]): Shape[] =>
  shapes.map((shape) => ({ ...shape, transform: `${transform} ${shape.transform ?? ''}`.trim() }));

export const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));

/** Looks random, from 0 to 1, but is the same on every run. */
export const scatter = (seed: number): number => Math.abs(Math.sin(seed * 12.9898 + 4.1) * 43_758.5453) % 1;

export const oval = (x: number, y: number, rx: number, ry: number): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export const disc = (x: number, y: number, r: number): string => oval(x, y, r, r);

export function box(x: number, y: number, width: number, height: number, r = 0): string {
  if (!r) return `M${x} ${y}h${width}v${height}h${-width}z`;
  const turn = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}z`;
}

/** A star with a tip straight up. */
export function star(x: number, y: number, r: number, tips = 5, waist = 0.5): string {
  const corners = times(tips * 2, (index) => {
    const reach = index % 2 ? r * waist : r;
    const angle = (Math.PI * index) / tips;
    return `${(x + reach * Math.sin(angle)).toFixed(2)} ${(y - reach * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join('L')}z`;
}

export const hexagon = (x: number, y: number, r: number): string => star(x, y, r, 3, 1);

export const sparkle = (x: number, y: number, r: number): string =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`;
