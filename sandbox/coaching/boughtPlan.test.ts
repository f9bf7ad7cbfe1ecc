/*
 * Checks that a bought program counts down to its first day, turns active on that day and keeps
 * its count at 0 from then on.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { type Db, day } from '../core/db';
import { asOfToday } from './boughtPlan';

test.each([
  [2, 'pending', 2],
  [0, 'active', 0],
  [-1, 'active', 0],
])('a bought program that begins in %i days is %s', (days, status, days_to_start) => {
  const db = { clockOffsetMs: 0 } as Db;
  const program = { status: 'pending', start_date: day(db, days) } as ActiveProgramRecord;
  expect(asOfToday(db, program)).toMatchObject({ status, days_to_start });
});
