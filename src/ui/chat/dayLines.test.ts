/*
 * Pins when a day line appears and how much of the date it tells.
 */
import { dayLineOf } from './dayLines';

const WEDNESDAY = '2026-03-18';

// The week starts on Sunday the 15th, so the 14th is already written as a date.
test.each([
  ['2026-03-18 09:05:00', undefined, 'Wednesday 09:05'],
  ['2026-03-18 09:05:00', '2026-03-18 00:01:00', ''],
  ['2026-03-15 00:00:00', '2026-03-14 23:59:00', 'Sunday 00:00'],
  ['2026-03-14 23:59:00', '2025-03-14 23:59:00', '14th March 23:59'],
  ['2025-12-01 08:30:00', undefined, '1st December 2025 08:30'],
  ['soon', undefined, ''],
])('the line above a message of %s after one of %s is "%s"', (createdAt, before, expected) => {
  expect(dayLineOf({ createdAt }, before ? { createdAt: before } : undefined, WEDNESDAY)).toBe(expected);
});
