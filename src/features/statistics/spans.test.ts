/*
 * Pins the tab that `fittingSpan` picks from the days since the latest entry, counted back from
 * the real today, for workouts and for steps.
 */
import { addDays, today } from '@/lib/days';
import { fittingSpan, spansOf } from './spans';

test.each([
  [-1, undefined],
  [30, undefined],
  [31, '3m'],
  [60, undefined],
  [61, '6m'],
  [150, undefined],
  [151, '12m'],
  [331, 'custom'],
])('after %i days without a workout, the tab is %s', (days, span) => {
  const latest = addDays(today(), -days);
  expect(fittingSpan(latest, spansOf('workouts'))).toBe(span);
  // Steps have no period of the member's own.
  expect(fittingSpan(latest, spansOf('steps'))).toBe(span === 'custom' ? undefined : span);
});
