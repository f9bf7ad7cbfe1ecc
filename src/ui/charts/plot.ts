import { scaleLinear } from 'd3-scale';
import type { ImageName } from '@/config/style';

export interface ChartPoint {
  /** Its place along the axis, counted from 1. */
  x: number;
  y: number;
  /** What the chart says when it is pointed at: a heading, and the amount. Written only then, as a curve can be long. */
  label?: () => readonly [heading: string, amount: string];
}

/** A line across the plot, and its text or picture at the right edge. */
export interface Level {
  value: number;
  text?: string;
  picture?: ImageName;
}

/** What stands under one place of the axis. */
export interface Mark {
  text?: string;
}

export interface Axes {
  levels?: readonly Level[];
  /** One for each place, also for those that show nothing. */
  marks: readonly Mark[];
}

const DIGIT = 6.5;
// As in the German "KW40".
const CAPITAL = 10;
const GAP = 10;
/** So few places are all named. */
export const FEW = 8;
const MOST_NAMES = 6;
export const PICTURE = 20;
export const INSET = 8;

/** About as wide as a text of the axes is drawn. */
const widthOf = (text: string) =>
  [...text].reduce((width, letter) => width + (/[A-Z]/.test(letter) ? CAPITAL : DIGIT), 0);

/** Where things go in a chart of this size. `range` is what its height stands for. */
export function layOut({ levels = [], marks }: Axes, range: readonly number[], width: number, height: number) {
  const right =
    width - Math.max(INSET, ...levels.map(({ text = '', picture }) => (picture ? PICTURE : widthOf(text)) + GAP));
  const step = (right - INSET) / Math.max(marks.length, 1);
  const [low, high] = range.length > 0 ? [Math.min(...range), Math.max(...range)] : [0, 1];
  // A flat curve stands in the middle.
  const yOf = scaleLinear(low === high ? [low - 1, high + 1] : [low, high], [height, INSET]);
  return { right, height, step, xOf: (place: number) => INSET + (place - 0.5) * step, yOf };
}

export type Plot = ReturnType<typeof layOut>;

/**
 * The texts under the axis. Of many, or of those that would touch, only every second one shows, or every third, counted
 * back from the latest.
 */
export function shownTexts(marks: readonly Mark[], step: number): { text: string; place: number }[] {
  const texts = marks.flatMap(({ text }, index) => (text ? [{ text, place: index + 1 }] : []));
  const isShown = (index: number, every: number) => (texts.length - 1 - index) % every === 0;
  const touch = (every: number) =>
    texts.some(({ text, place }, index) => {
      const next = texts[index + every];
      return (
        next && isShown(index, every) && (next.place - place) * step < (widthOf(text) + widthOf(next.text)) / 2 + 2
      );
    });
  let every = marks.length > FEW ? Math.max(1, Math.ceil(texts.length / MOST_NAMES)) : 1;
  while (touch(every)) every += 1;
  return texts.filter((_, index) => isShown(index, every));
}

export interface Tip {
  place: number;
  /** Where its highest point stands, if one is drawn there. */
  y?: number;
  lines: () => readonly string[];
}

/** What each place says: one heading, and the amounts of all that stands there. */
export function tipsOf(series: readonly (readonly ChartPoint[])[]): Tip[] {
  const places = new Map<number, ChartPoint[]>();
  for (const point of series.flat()) {
    if (point.label) places.set(point.x, [...(places.get(point.x) ?? []), point]);
  }
  return [...places]
    .sort(([one], [other]) => one - other)
    .map(([place, points]) => ({
      place,
      // A curve can hold two values of one day, and is drawn through the last. Only several series are stacked.
      y: series.length > 1 ? points.reduce((sum, { y }) => sum + y, 0) : (points.at(-1)?.y ?? 0),
      lines() {
        const labels = points.map(({ label }) => label?.() ?? ['', '']);
        return [labels[0]?.[0] ?? '', ...labels.map(([, amount]) => amount)].filter(Boolean);
      },
    }));
}
