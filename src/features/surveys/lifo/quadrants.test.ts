/*
 * Checks where `profilePosition` puts a dot: off the middle, exactly in it, and beyond the edge,
 * which is allowed.
 */
import { profilePosition } from './quadrants';

test.each([
  ['people before the task', { sg: 27, ad: 24, ch: 21, ct: 18 }, { x: 125, y: 100 }],
  ['no preference', { sg: 22, ad: 22, ch: 22, ct: 22 }, { x: 150, y: 150 }],
  ['an active one, who stands outside', { sg: 9, ad: 36, ch: 9, ct: 36 }, { x: 375, y: 150 }],
])('a profile with %s has its place in the chart', (_what, values, place) => {
  // The first row gives x = 150 - 6 × 300 / 72 = 125 and y = 150 - 12 × 300 / 72 = 100.
  const { x, y } = profilePosition(values, 300);
  expect({ x: Math.round(x), y: Math.round(y) }).toEqual(place);
});
