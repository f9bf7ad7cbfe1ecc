import type { ChartPoint } from '@/ui/charts/plot';

/** With more, a quarter of a day would be less than a dot of the screen, of which a chart draws one height. */
const WIDE_DAYS = 40;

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
  // With one height a day, a curve through steep and wide days would waver between them.
  const steps = days.length > WIDE_DAYS ? 1 : 4;
  return logged.flatMap(({ x, y }, index) => {
    const length = (logged[index + 1]?.x ?? x) - x;
    const [rise, start, end] = [riseAfter(index) ?? 0, slopeAt(index), slopeAt(index + 1)];
    return Array.from({ length: length * steps || 1 }, (_, step) => {
      const day = step / steps;
      const t = length && day / length;
      const share = rise * t * t * (3 - 2 * t) + start * t * (1 - t) ** 2 - end * t * t * (1 - t);
      return { x: x + day, y: y + length * share };
    });
  });
}
