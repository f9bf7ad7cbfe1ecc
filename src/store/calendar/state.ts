import type { DiaryDay, NotationRecord } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import type { CalendarDate, Span } from './calendarDates';

export const initialCalendarState = {
  /** The days of the strip. */
  dates: [] as CalendarDate[],
  todayIndex: undefined as number | undefined,
  /** The months whose counts the month view has loaded. */
  months: undefined as Span | undefined,
  /** Read it with `selectChosenDay`: it holds only until the day is over on which it was chosen. */
  selectedDate: undefined as Day | undefined,
  selectedOn: undefined as Day | undefined,
  /** Asks the day strips to return to today. */
  setToToday: false,
  diary: {} as Record<Day, DiaryDay>,
  calendarNotations: {} as Record<Day, NotationRecord[]>,
};

export type CalendarState = typeof initialCalendarState;
