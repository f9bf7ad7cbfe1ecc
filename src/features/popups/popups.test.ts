/*
 * Checks the rounding and limits of the achievement percentage and the duration steps.
 */
import { percentDone } from './achievement';
import { hourSteps, sixtySteps } from './durationSteps';

// 1 of 8 is 12.5 and rounds up. 3 of 0 divides to infinity, which the cap turns into 100.
test.each([
  [30, 40, 75],
  [1, 8, 13],
  [50, 40, 100],
  [3, 0, 100],
  [0, 0, 0],
])('%d of %d is %d percent', (progress, amount, expected) => expect(percentDone({ progress, amount })).toBe(expected));

test('minutes and seconds wrap around, and hours stop at 0', () => {
  expect([59, 60, 5].map(sixtySteps.plus)).toEqual([0, 0, 6]);
  expect([0, 60].map(sixtySteps.minus)).toEqual([59, 59]);
  expect([hourSteps.minus(0), hourSteps.plus(59)]).toEqual([0, 60]);
});

// Parsing stops at the first character that is no digit.
test.each([
  ['75', 60, 75],
  ['08x', 8, 8],
  ['', 0, 0],
  ['x', 0, 0],
  ['-3', 0, 0],
])('%j is read as %d minutes or %d hours', (typed, minutes, hours) => {
  expect([sixtySteps.read(typed), hourSteps.read(typed)]).toEqual([minutes, hours]);
});
