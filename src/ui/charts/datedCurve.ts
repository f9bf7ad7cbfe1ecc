import { dateText } from '@/i18n/dates';
import { amountText } from '@/i18n/unitTexts';
import { addDays, type Day, daysBetween } from '@/lib/days';
import { numberOf, roundTo } from '@/lib/numbers';
import { curveHeights } from './evenHeights';
import type { ChartPoint, Level, Mark } from './plot';

export interface DatedNotation {
  date: Day;
  /** A missing value counts as 0. */
  value?: number | string | null;
}

const DATE_LABELS = 5;

/** Dated values as a curve whose places are days, with the dates and heights that stand beside it. */
export function datedCurve(notations: readonly DatedNotation[]) {
  const dated = notations
    .filter(({ date }) => dateText(date, 'YYYY'))
    .sort((one, other) => (one.date < other.date ? -1 : 1));
  const first = dated[0]?.date ?? '';
  const points = dated.map(({ date, value }): ChartPoint => {
    const y = numberOf(value) ?? 0;
    return { x: daysBetween(first, date) + 1, y, label: () => [dateText(date, 'D MMM'), amountText(roundTo(y, 1))] };
  });
  return { points, levels: levelsOf(points), marks: marksOf(first, points.at(-1)?.x ?? 0) };
}

const levelsOf = (points: readonly ChartPoint[]): Level[] =>
  points.length === 0
    ? []
    : curveHeights(points.map(({ y }) => y)).map((value) => ({ value, text: amountText(value) }));

/** Dates at even distances, of which the latest is one. */
function marksOf(first: Day, places: number): Mark[] {
  const step = Math.max(1, Math.ceil((places - 1) / (DATE_LABELS - 1)));
  return Array.from({ length: places }, (_, index) =>
    (places - 1 - index) % step === 0 ? { text: dateText(addDays(first, index), 'D MMM') } : {},
  );
}
