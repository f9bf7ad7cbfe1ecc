import { scaleLinear } from 'd3-scale';
import { area, line } from 'd3-shape';
import { type Day, dayToDate } from '@/lib/days';

export interface ChartPoint {
  date: Day;
  /** A missing value counts as 0. */
  value?: number | string | null;
}

export const PLOT_HEIGHT = 200;
const INSET = { y: 10, x: 20 };
const DATE_LABELS = 5;
/** About as many as a phone has room for. */
const MOST_POINTS = 150;

/** Values that hardly differ get a range of a tenth of the highest, so that a small change does not look large. */
export function valueRange(values: readonly number[]): [min: number, max: number] {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const middle = (min + max) / 2;
  return max - min < 0.1 * max ? [middle - 0.05 * max, middle + 0.05 * max] : [min, max];
}

/** Where the points, the line and the labels of a line graph go in a plot of this width. Of too many, every nth counts. */
export function lineLayout(notations: readonly ChartPoint[], width: number) {
  const dated = notations
    .map(({ date, value }) => ({ date, time: dayToDate(date).getTime(), value: Number.parseFloat(String(value)) || 0 }))
    .filter(({ time }) => !Number.isNaN(time))
    .sort((a, b) => a.time - b.time);
  const every = Math.ceil(dated.length / MOST_POINTS);
  const read = dated.filter((_, index) => (dated.length - 1 - index) % every === 0);
  const [first, last] = [read[0]?.time ?? 0, read.at(-1)?.time ?? 0];
  const xOf = scaleLinear([first, last], [INSET.x, width - INSET.x]);
  const yOf = scaleLinear(valueRange(read.map(({ value }) => value)), [PLOT_HEIGHT - INSET.y, INSET.y]);
  const points = read.map(({ date, time, value }) => ({ date, value, x: xOf(time), y: yOf(value) }));
  const corners = points.map(({ x, y }): [number, number] => [x, y]);

  return {
    points,
    stroke: line()(corners) ?? '',
    wash:
      area()
        .y0(PLOT_HEIGHT)
        .y1(([, y]) => y)(corners) ?? '',
    levels: yOf.ticks(5).map((value) => ({ value, y: yOf(value) })),
    dates: Array.from({ length: DATE_LABELS }, (_, index) => {
      const share = index / (DATE_LABELS - 1);
      return { time: first + share * (last - first), x: INSET.x + share * (width - 2 * INSET.x) };
    }),
  };
}
