import { dateText } from '@/i18n/dates';
import { addDays, type Day, daysBetween, dayToDate, mondayOf, toDay, today } from '@/lib/days';

export interface CalendarDate {
  key: Day;
  weekday: string;
  dayOfMonth: string;
}

export interface CalendarRange {
  dates: CalendarDate[];
  /** 0 when today is not among the dates. */
  todayIndex: number;
}

export function withTodayIndex(dates: CalendarDate[]): CalendarRange {
  return { dates, todayIndex: Math.max(0, dates.map(({ key }) => key).indexOf(today())) };
}

function range(first: Day, last: Day): CalendarRange {
  const days = Array.from({ length: daysBetween(first, last) + 1 }, (_, index) => addDays(first, index));
  return withTodayIndex(
    days.map((key) => ({ key, weekday: dateText(key, 'ddd'), dayOfMonth: String(Number(key.slice(8))) })),
  );
}

/** The first and last day of the whole months that lie up to `reach` months from a day's own. */
export function monthSpan(date: Day | Date, reach: number): [first: Day, last: Day] {
  const middle = dayToDate(toDay(date));
  const [year, month] = [middle.getFullYear(), middle.getMonth()];
  return [toDay(new Date(year, month - reach, 1)), toDay(new Date(year, month + reach + 1, 0))];
}

/** Whole weeks, from a Monday to a Sunday. */
export const calendarDates = (daysPast: number, daysAhead: number): CalendarRange =>
  range(mondayOf(addDays(today(), -daysPast)), addDays(mondayOf(addDays(today(), daysAhead)), 6));

export const getCalendarMonths = (date: Day | Date): CalendarRange => range(...monthSpan(date, 1));

export const initFullCalendarDates = (date: Day | Date): CalendarRange => range(...monthSpan(date, 2));
