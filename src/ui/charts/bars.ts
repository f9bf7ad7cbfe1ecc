import { type ChartPoint, FEW, type Plot } from './plot';

export interface Bar {
  x: number;
  foot: number;
  top: number;
  /** Whether another bar stands on this one. */
  covered: boolean;
}

/** Of a bar. */
export const WIDEST = 32;
/** What a bar takes of its place. */
export const SHARE = 0.65;
/** Where there are many, a bar takes more, rather than be a hairline. */
const MOST_SHARE = 0.8;
const SLIM = 8;

export const barWidth = (step: number) => Math.min(WIDEST, Math.max(step * SHARE, Math.min(step * MOST_SHARE, SLIM)));

/** Puts each series on top of those before it. */
export function stackBars(series: readonly (readonly ChartPoint[])[]): Bar[][] {
  const tops = new Map<number, number>();
  const layers = series.map((points) =>
    points.map(({ x, y }) => {
      const foot = tops.get(x) ?? 0;
      tops.set(x, foot + y);
      return { x, foot, top: foot + y };
    }),
  );
  return layers.map((bars) => bars.map((bar) => ({ ...bar, covered: bar.top < (tops.get(bar.x) ?? 0) })));
}

/** The outline of a bar, with a round head unless it is `square` or carries another. */
export function barPath({ x, foot, top, covered }: Bar, { xOf, yOf, step }: Plot, square?: boolean): string {
  if (top <= foot) return '';
  const width = barWidth(step);
  const [left, bottom, high] = [xOf(x) - width / 2, yOf(foot), yOf(top)];
  const round = covered ? 0 : Math.min(square ? width / 8 : width / 2, 10, bottom - high);
  const corner = `a${round} ${round} 0 0 1 ${round}`;
  return `M${left} ${bottom}V${high + round}${corner} ${-round}h${width - 2 * round}${corner} ${round}V${bottom}Z`;
}

/** More figures than this would be a crowd. */
const MOST_FIGURES = 15;

/**
 * Those whose figures, `width` wide around `middleOf` their place, stand clear of each other: all, or else the last of
 * the highest, and the latest if no higher one is beside it.
 */
export function withFigures(bars: readonly Bar[], width: number, middleOf: (x: number) => number): readonly Bar[] {
  const areClear = (some: readonly Bar[]) =>
    some.every(({ x }, index) => middleOf(x) - middleOf(some[index - 1]?.x ?? -Infinity) >= width);
  // A year also has months to come.
  const shown = bars.length > FEW ? bars.filter(({ top }) => top > 0) : bars;
  if (shown.length <= MOST_FIGURES && areClear(shown)) return shown;
  const most = Math.max(...shown.map(({ top }) => top));
  const highest = shown.filter(({ top }) => top === most).slice(-1);
  const latest = shown
    .slice(-1)
    .filter(
      (bar) =>
        bar.top < most &&
        shown.every(({ x, top }) => x === bar.x || top < bar.top || middleOf(bar.x) - middleOf(x) >= width),
    );
  return [...highest, ...latest];
}
