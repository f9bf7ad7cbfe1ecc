/*
 * Pins down the arithmetic and wording of standings, countdowns and journeys with tables of inputs
 * and expected results. The edges matter most here: values outside a range, goals of zero, results
 * that come as strings, and rounding at a limit.
 */
import type { Journey, Milestone } from '@/api/challenges/statsRecords';
import { timeUntil } from './countdown';
import { getCurrentPosition, getPositionLabel } from './journey';
import { leftOf, resultText, shareOf, shortResult } from './standings';

// Shares stay between 0 and 100. A numeric string counts as its number, so "12" of 48 is 25, and
// words that aren't numbers give 0.
test.each([
  [3, 4, 75],
  [130, 100, 100],
  [-5, 100, 0],
  // A goal of nothing, or a leader without a result.
  [0, 0, 0],
  [2, 0, 100],
  ['12', 48, 25],
  ['false', 'true', 0],
])('%j of %j fills %d %% of a bar', (part, whole, percent) => expect(shareOf(part, whole)).toBe(percent));

// Plain subtraction gives 2.9000000000000004 for 10 - 7.1, which `toBe` would refuse, so the
// result has to be rounded.
test.each([
  [10, 7.1, 2.9],
  [150, 180, 0],
])('of a goal of %j, with %j done, %j is left', (goal, result, left) => expect(leftOf(goal, result)).toBe(left));

test.each([
  ['textgoal', 'single', 'false', 'Achieved', 'Not achieved'],
  ['textgoal', 'single', 'true', 'Achieved', 'Achieved'],
  ['textgoal', 'daily', 4, 'days', '4 days'],
  ['company_challenge', undefined, 5, 'weeks', '5'],
  ['goal', undefined, 0, 'km', '0 km'],
])('a %s (%s) with the result %j in "%s" reads %j', (type, textgoal_type, value, unit, text) =>
  expect(resultText({ value, unit }, { type, textgoal_type })).toBe(text),
);

// From these cases on, three significant digits remain above 10,000, without a closing ".0":
// 99,950 rounds up to 100k.
test.each([
  [9999, '9999'],
  [10_049, '10k'],
  [10_050, '10.1k'],
  [12_345, '12.3k'],
  [99_950, '100k'],
  [123_456, '123k'],
])('a bar says %d as %s', (result, text) => expect(shortResult(result)).toBe(text));

test('a countdown drops seconds, shows nothing but zeros at the start, and then ends', () => {
  // Months count from 0, so 4 is May. From 21:56:01 on the 8th to the start of the 10th are 1 day,
  // 2 hours, 3 minutes and 59 seconds, and the seconds are dropped.
  const at = (...time: [number, number?, number?, number?]) => new Date(2026, 4, ...time).getTime();
  expect(timeUntil('2026-05-10', at(8, 21, 56, 1))).toEqual({ days: 1, hours: 2, minutes: 3 });
  expect(timeUntil('2026-05-10', at(10))).toEqual({ days: 0, hours: 0, minutes: 0 });
  expect(timeUntil('2026-05-10', at(10) + 1)).toBeUndefined();
  expect(timeUntil('', at(10))).toBeUndefined();
});

test.each([
  [1, 40, 'START'],
  [2, 99.9, 'COMPLETED - MILESTONE 1 / 3'],
  [2, 100, 'COMPLETED - MILESTONE 2 / 3'],
  [3, 100, 'DESTINATION REACHED'],
  // None of the journey's.
  [8, 0, 'START'],
])('from milestone %d, with %d %% of the leg done, a company is at "%s"', (from, percent, label) => {
  const milestone = (id: number): Milestone => ({ id, name: '', description: '', latitude: 0, longitude: 0 });
  // The milestones have the ids 1 to 4 at the indexes 0 to 3. At 99.9 % from milestone 2 the
  // company still counts as at id 2, index 1; at 100 % it is at id 3, index 2.
  const journey: Journey = {
    percent: 0,
    map_path: '',
    milestones: [1, 2, 3, 4].map(milestone),
    current_leg: { start_milestone: milestone(from), end_milestone: milestone(from + 1), percent },
  };
  expect(getPositionLabel(getCurrentPosition(journey), journey)).toBe(label);
});
