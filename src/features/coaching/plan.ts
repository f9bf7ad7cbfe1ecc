import dayjs from 'dayjs';
import weekOfYear from 'dayjs/plugin/weekOfYear';
import weekYear from 'dayjs/plugin/weekYear';
import type { NotationRecord } from '@/api/diary/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { addDays, type Day, daysBetween, toDay, today } from '@/lib/days';
import type { RouteParams } from '@/navigation/types';

dayjs.extend(weekOfYear);
dayjs.extend(weekYear);

/** A stretch of the plan, with its first and last day. */
export interface Days {
  start: Day;
  end: Day;
}

type Plan = RouteParams['active_program_details'];
type Program = Pick<Plan, 'programStartDate' | 'programEndDate' | 'periodType'>;

const firstOfWeek = (day: Day): Day => toDay(dayjs(day).startOf('week').toDate());

/** This week or, before and after the program, the nearest week that it has. */
export function openingWeek(first?: Day, last?: Day, day = today()): Days {
  if (last && day > last) day = last;
  if (first && day < first) day = first;
  const start = firstOfWeek(day);
  return { start, end: addDays(start, 6) };
}

/** The days that the plan opens with. A week may have ended since. */
export function openingDays(plan: Plan, today: Day): Days {
  const { startDate, endDate, programStatus, weekly } = plan;
  if (weekly && startDate && endDate) {
    if (today > endDate) return openingWeek(plan.programStartDate, plan.programEndDate, today);
    return { start: startDate, end: endDate };
  }
  if (programStatus === 'active') return { start: addDays(today, -7), end: addDays(today, 7) };
  return { start: startDate ?? today, end: endDate ? addDays(endDate, 7) : today };
}

/** Nothing when the program has no earlier days. Its first week may be a short one. */
export function daysBefore({ start }: Days, { programStartDate: first, periodType }: Program): Days | undefined {
  if (first && start <= first) return undefined;
  const isWhole = periodType === 'ongoing' || !first || daysBetween(first, start) >= 7;
  return { start: isWhole ? addDays(start, -7) : first, end: addDays(start, -1) };
}

/** Nothing when the program has no later days. Its last week may be a short one. */
export function daysAfter({ end }: Days, { programEndDate: last, periodType }: Program): Days | undefined {
  if (last && end >= last) return undefined;
  const isWhole = periodType === 'ongoing' || !last || daysBetween(end, last) >= 6;
  return { start: addDays(end, 1), end: isWhole ? addDays(end, 7) : last };
}

/** Calendar weeks, which begin as they do in the member's language. */
export const weeksBetween = (from: Day, to: Day): number => daysBetween(firstOfWeek(from), firstOfWeek(to)) / 7;

/** "Week 2 of 8", or "Week 14, 2027" of a program without an end. */
export function weekTitle({ start }: Days, program: Program): string {
  const { programStartDate: first, programEndDate: last, periodType } = program;
  if (periodType === 'ongoing') {
    const week = dayjs(start);
    return `${strings('statistics.week')} ${week.week()}, ${dateText(`${week.weekYear()}-01-01`, 'YYYY')}`;
  }
  if (periodType !== 'start_end' || !first || !last) return '';
  return strings('workout.week_x_of_y', { x: weeksBetween(first, start) + 1, y: weeksBetween(first, last) + 1 });
}

export interface PlanDay {
  day: Day;
  data: NotationRecord[];
}

/** The entries under their days, earliest first. `always` has a place also without any. */
export function groupByDay(entries: readonly NotationRecord[], always?: Day): PlanDay[] {
  const days = new Map<Day, NotationRecord[]>(always ? [[always, []]] : []);
  for (const entry of entries) {
    const day = toDay(entry.data.date);
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return [...days].map(([day, data]) => ({ day, data })).sort((a, b) => (a.day < b.day ? -1 : 1));
}

/** The day to begin with: today or the next one that has something. */
export const indexOfToday = (days: readonly PlanDay[], today: Day): number => days.findIndex(({ day }) => day >= today);
