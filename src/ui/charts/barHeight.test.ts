/*
 * Uses a full height of 100: 1 of 200 would be 0.5, and is raised to 3.
 */
import { barHeight } from './barHeight';

test.each([
  [0, 0, 3],
  [1, 200, 3],
  [50, 200, 25],
  [200, 200, 100],
  [200, null as never, 100],
  [Number.NaN, 200, 3],
  [null, 200, 0],
])('%d of at most %d is %d high', (value, most, height) => expect(barHeight(value, most, 100)).toBe(height));
