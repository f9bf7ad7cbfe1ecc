/*
 * Checks the week arithmetic of a plan against a faked clock: the week it opens with, where the
 * arrows lead, the titles and the grouping by day. `stepThrough` joins the functions as the screen
 * does, walking from the opening week in both directions until no neighbour is left. The language
 * is set before each test, because the start and the number of a week depend on it.
 */
import dayjs from 'dayjs';
import { setDateLocale } from '@/i18n/dates';
import { addDays } from '@/lib/days';
import { type Days, daysAfter, daysBefore, groupByDay, openingDays, openingWeek, weekTitle } from './plan';

const program = (programStartDate: string, programEndDate?: string, periodType = 'start_end') => ({
  ...{ programStartDate, programEndDate, periodType },
});

/**
 * Sets the clock to noon of that day. `nextTick` and `queueMicrotask` stay real, so code that
 * waits through them still runs while the timers stand still.
 */
function setToday(day: string) {
  jest.useFakeTimers({ now: dayjs(`${day}T12:00`).toDate(), doNotFake: ['nextTick', 'queueMicrotask'] });
}

// In Swedish a week begins on Monday, which the expected dates rely on.
beforeEach(() => setDateLocale('sv'));
afterEach(() => {
  jest.useRealTimers();
});

/** Every week that the arrows reach from today, as "first day - last day: title". */
function stepThrough(plan: ReturnType<typeof program>): string[] {
  const weeks: Days[] = [openingWeek(plan.programStartDate, plan.programEndDate)];
  // The limit of 20 counts the weeks of both loops and ends the walk if a step never runs out.
  for (let days = daysBefore(weeks[0] as Days, plan); days && weeks.length < 20; days = daysBefore(days, plan)) {
    weeks.unshift(days);
  }
  // The first loop only put weeks in front, so the last one is still the opening week.
  for (let days = daysAfter(weeks.at(-1) as Days, plan); days && weeks.length < 20; days = daysAfter(days, plan)) {
    weeks.push(days);
  }
  return weeks.map((days) => `${days.start} - ${days.end}: ${weekTitle(days, plan)}`);
}

// In the second program the first week has five days and the last has two, yet both count. The
// Mondays of its outer weeks, 22 February and 15 March, lie 21 days apart: 21 / 7 + 1 = 4 weeks.
test.each([
  [
    'from a Monday to a Sunday',
    program('2027-03-01', '2027-03-28'),
    [
      '2027-03-01 - 2027-03-07: Week 1 of 4',
      '2027-03-08 - 2027-03-14: Week 2 of 4',
      '2027-03-15 - 2027-03-21: Week 3 of 4',
      '2027-03-22 - 2027-03-28: Week 4 of 4',
    ],
  ],
  [
    'from a Wednesday to a Tuesday',
    program('2027-02-24', '2027-03-16'),
    [
      '2027-02-24 - 2027-02-28: Week 1 of 4',
      '2027-03-01 - 2027-03-07: Week 2 of 4',
      '2027-03-08 - 2027-03-14: Week 3 of 4',
      '2027-03-15 - 2027-03-16: Week 4 of 4',
    ],
  ],
])('the weeks of a program %s are those that the arrows step through', (_name, plan, weeks) => {
  // Two days in different weeks, as the list must be the same wherever the walk begins: 4 March
  // opens the week from 1 March, 12 March the one from 8 March.
  for (const today of ['2027-03-04', '2027-03-12']) {
    setToday(today);
    expect(stepThrough(plan)).toEqual(weeks);
  }
});

// A day outside the program is first moved to its nearest end: 5 January becomes 1 March, and 5
// June becomes 28 March, whose week begins on the 22nd.
test.each([
  ['before it starts', '2027-01-05', '2027-03-01'],
  ['after its end', '2027-06-05', '2027-03-22'],
])('%s, a plan opens with the nearest week of its program', (_name, today, start) => {
  setToday(today);
  expect(openingWeek('2027-03-01', '2027-03-28')).toEqual({ start, end: addDays(start, 6) });
});

// On 7 March the opened week has its last day and is kept. From 8 March it is over, so the week is
// chosen anew, within the program's dates.
test.each([
  ['2027-03-07', '2027-03-01'],
  ['2027-03-08', '2027-03-08'],
  ['2027-06-05', '2027-03-22'],
])('on %s, a plan that was opened in the first week of March leads back to the week from %s', (today, start) => {
  const opened = { id: 1, weekly: true, startDate: '2027-03-01', endDate: '2027-03-07' };
  const days = openingDays({ ...opened, ...program('2027-03-01', '2027-03-28') }, today);
  expect(days).toEqual({ start, end: addDays(start, 6) });
});

test('an ongoing program names the year of the week on show, and has no last one', async () => {
  const plan = program('2025-05-01', undefined, 'ongoing');
  // This week lies in the year before the faked today, so the title has to take its year from the
  // week.
  const shown = { start: '2026-12-21', end: '2026-12-27' };
  setToday('2027-01-04');
  expect(weekTitle(shown, plan)).toBe('Week 52, 2026');
  await setDateLocale('hr');
  expect(weekTitle(shown, plan)).toBe('Week 52, 2026.');
  // As the day strip numbers it.
  expect(weekTitle({ start: '2027-03-15', end: '2027-03-21' }, plan)).toBe('Week 11, 2027.');
  expect(daysAfter(shown, plan)).toEqual({ start: '2026-12-28', end: '2027-01-03' });
});

test('entries stand under their days in order, and today has a place of its own', () => {
  // Each id is the entry's place in this list, so `0, 2` under 9 March shows that entries of one
  // day keep their order.
  const entries = ['2027-03-09', '2027-03-02', '2027-03-09'].map((date, id) => ({
    type: 'task' as const,
    data: { id, date },
  }));
  const days = groupByDay(entries, '2027-03-04').map(({ day, data }) => [day, ...data.map((entry) => entry.data.id)]);
  expect(days).toEqual([['2027-03-02', 1], ['2027-03-04'], ['2027-03-09', 0, 2]]);
});
