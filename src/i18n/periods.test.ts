/*
 * Checks the period texts at half past midnight in Stockholm, when the date in UTC is still 29
 * March.
 */
import { travelTo } from '@test/travel';
import { today } from '@/lib/days';
import { dayOfPeriodText, dayText, startsText } from './periods';

// The night before, the clocks went forward.
beforeEach(() => travelTo('Europe/Stockholm', '2026-03-30T00:30:00+02:00'));

// A start today is 0 days away and is raised to 1, hence "tomorrow"; an unreadable date gives NaN,
// which becomes an empty text.
test.each([
  ['2026-04-02', 'Starts in 3 days'],
  ['2026-03-31', 'Starts tomorrow'],
  ['2026-03-30', 'Starts tomorrow'],
  ['soon', ''],
])('what starts on %s says %j', (start, text) => expect(startsText(start, today())).toBe(text));

test('the day of a period is counted on the calendar, also over a clock change', () => {
  // 27 to 30 March is 3 days, plus 1 as the first day counts. Only 71 hours passed, so dividing by
  // 24 and rounding down would give 2.
  expect(dayOfPeriodText({ start_date: '2026-03-27', end_date: '2026-04-23' }, today())).toBe('4 of 28 days');
  expect(dayText('2026-03-27', today())).toBe('Day 4');
  expect([dayText('', today()), dayOfPeriodText({ start_date: '2026-03-27', end_date: '' }, today())]).toEqual([
    '',
    '',
  ]);
});
