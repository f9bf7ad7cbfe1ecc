import type { ChartPoint } from '@/ui/charts/plot';

/** Of a day. With one alone, a curve through steep days would waver between them. */
const STEPS = 4;

/**
 * The curve over the days of a period: from the first that was logged to the last, with a height for each day between. A
 * single one holds until the end, and so does the value from before the period if there is none.
 */
export function getLoggedLine(days: readonly ChartPoint[], logged: readonly ChartPoint[]): ChartPoint[] {
  const [first] = logged;
  if (logged.length < 2) return days.filter(({ x }) => !first || x >= first.x);

  const riseAfter = (index: number) => {
    const [from, to] = [logged[index], logged[index + 1]];
    return from && to && (to.y - from.y) / (to.x - from.x);
  };
  // Level at a peak, and never so steep that the curve swings beyond the values beside it.
  const slopeAt = (index: number) => {
    const [before, after] = [riseAfter(index - 1), riseAfter(index)];
    if (before === undefined || after === undefined) return before ?? after ?? 0;
    return before * after > 0 ? (2 * before * after) / (before + after) : 0;
  };
  return logged.flatMap(({ x, y }, index) => {
    const length = (logged[index + 1]?.x ?? x) - x;
    const [rise, start, end] = [riseAfter(index) ?? 0, slopeAt(index), slopeAt(index + 1)];
    return Array.from({ length: length * STEPS || 1 }, (_, step) => {
      const day = step / STEPS;
      const t = length && day / length;
      const share = rise * t * t * (3 - 2 * t) + start * t * (1 - t) ** 2 - end * t * t * (1 - t);
      return { x: x + day, y: y + length * share };
    });
  });
}
