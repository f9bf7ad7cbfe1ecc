/*
 * Checks which week each task falls into, which week a program begins with and which weeks are
 * open. Courses are tested against a given day, programs with a letter against the parts that are
 * written.
 */
import type { NotationRecord } from '@/api/diary/records';
import type { Language } from '@/config/languages';
import { setDateLocale } from '@/i18n/dates';
import type { Day } from '@/lib/days';
import { courseSchedule, letterSchedule, type Schedule } from './schedule';

const task = (date: Day) => ({ type: 'task', data: { date } }) as NotationRecord;
const daysIn = ({ weeks }: Schedule) => weeks.map((week) => week.map(({ data }) => data.date));
/**
 * Turns indexes into week numbers that start at 1, while opening in the expectations stays an
 * index that starts at 0.
 */
const openWeeks = ({ weeks, isOpen }: Schedule) => weeks.flatMap((_, index) => (isOpen(index) ? [index + 1] : []));

/** The course starts on a Thursday. There are no tasks in its third week. */
const entries = ['2026-12-12', '2026-12-17', '2026-12-20', '2026-12-21', '2027-01-05', '2027-01-12'].map(task);
/**
 * With weeks from Monday, Sunday the 20th still belongs to the first week. With weeks from Sunday,
 * as in the English list below, it begins the second.
 */
const swedish = [['2026-12-17', '2026-12-20'], ['2026-12-21'], [], ['2027-01-05'], ['2027-01-12']];
const english = [['2026-12-17'], ['2026-12-20', '2026-12-21'], [], ['2027-01-05'], ['2027-01-12']];

test.each<[string, Language, Day, string[][], number, number[]]>([
  ['begins with no week before it starts', 'sv', '2026-12-14', swedish, -1, [1]],
  ['begins with its first week on the eve', 'sv', '2026-12-16', swedish, 0, [1]],
  ['opens its second week on a Monday, and begins with it on its eighth day', 'sv', '2026-12-21', swedish, 0, [1, 2]],
  ['has weeks that begin on a Sunday in English', 'en', '2026-12-20', english, 0, [1, 2]],
  ['goes on after New Year', 'sv', '2027-01-08', swedish, 3, [1, 2, 3, 4]],
])('a course %s', async (_, language, today, weeks, opening, open) => {
  await setDateLocale(language);
  const schedule = courseSchedule('2026-12-17', { entries }, today);
  expect(daysIn(schedule)).toEqual(weeks);
  expect([schedule.opening, openWeeks(schedule)]).toEqual([opening, open]);
});

// With only the second part written, the last written index is 1, so the program begins with index
// 2. Week 2 is closed, as it depends on the first part.
test.each([
  ['is not known yet', undefined, 0, [1]],
  ['has two parts', [true, true, false, false], 2, [1, 2, 3]],
  ['has lost its first part again', [false, true, false, false], 2, [1, 3]],
  ['is finished', [true, true, true, true], 4, [1, 2, 3, 4, 5]],
])('a program whose letter %s has five weeks', async (_, written, opening, open) => {
  await setDateLocale('sv');
  // The task in February falls seven weeks after the first one, beyond the five weeks, and must be
  // left out.
  const schedule = letterSchedule('2026-12-17', { entries: [...entries, task('2027-02-01')], written });
  expect(daysIn(schedule)).toEqual(swedish);
  expect([schedule.opening, openWeeks(schedule)]).toEqual([opening, open]);
});
