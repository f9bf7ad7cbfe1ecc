import { roundTo } from '@/lib/numbers';

const MOST_STEPS = 3;

/** Heights at even steps, from the last one up to `low` to the first one above `high`. Takes the first step that does. */
export function evenHeights(low: number, high: number, steps: readonly number[]): number[] {
  for (const step of steps) {
    const [first, last] = [Math.floor(low / step), Math.floor(high / step) + 1];
    if (last - first <= MOST_STEPS) {
      return Array.from({ length: last - first + 1 }, (_, index) => roundTo((first + index) * step, 2));
    }
  }
  return [];
}

/** Steps that read easily, from the smallest that may do for `span`. */
function roundSteps(span: number, digits: readonly number[]): number[] {
  const power = 10 ** Math.floor(Math.log10(span / 2));
  return digits.map((digit) => digit * power);
}

/** The heights beside bars, in whole numbers. */
export const barHeights = (max: number): number[] =>
  evenHeights(
    0,
    max,
    roundSteps(max, [1, 2, 4, 5, 10]).filter((step) => step >= 1),
  );

/** The heights beside a curve. They span a twentieth of the highest value at least: a small change looks small. */
export function curveHeights(values: readonly number[]): number[] {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const more = Math.max(0, 0.05 * max - (max - min)) / 2;
  return evenHeights(min - more, max + more, roundSteps(max - min + 2 * more, [1, 2, 5, 10]));
}
