import { dateText } from '@/i18n/dates';
import { addDays, type Day, daysBetween, dayToDate, mondayOf, toDay, today } from '@/lib/days';

export interface CalendarDate {
  key: Day;
  weekday: string;
  dayOfMonth: string;
}

export interface CalendarRange {
  dates: CalendarDate[];
  todayIndex: number;
}

/** The first and the last of some days. */
export type Span = [first: Day, last: Day];

/** The first and last day of the whole months that lie up to `reach` months from a day's own. */
export function monthSpan(date: Day | Date, reach: number): Span {
  const middle = dayToDate(toDay(date));
  const [year, month] = [middle.getFullYear(), middle.getMonth()];
  return [toDay(new Date(year, month - reach, 1)), toDay(new Date(year, month + reach + 1, 0))];
}

/** The shortest span that holds all the days; nothing without any. */
export function spanOf(days: readonly (Day | undefined)[]): Span | undefined {
  const sorted = days.filter((day) => day !== undefined).sort();
  const [first, last] = [sorted[0], sorted.at(-1)];
  return first && last ? [first, last] : undefined;
}

/** Whole weeks, from a Monday to a Sunday. */
export function calendarDates(daysPast: number, daysAhead: number, now: Day = today()): CalendarRange {
  const first = mondayOf(addDays(now, -daysPast));
  const last = addDays(mondayOf(addDays(now, daysAhead)), 6);
  const days = Array.from({ length: daysBetween(first, last) + 1 }, (_, index) => addDays(first, index));
  return {
    dates: days.map((key) => ({ key, weekday: dateText(key, 'ddd'), dayOfMonth: String(Number(key.slice(8))) })),
    todayIndex: daysBetween(first, now),
  };
}
