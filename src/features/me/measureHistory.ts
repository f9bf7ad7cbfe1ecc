/*
 * Turns a named period into its first and last day, and a history of values into a list of
 * changes. Both are worked out anew on each call.
 */
import dayjs from 'dayjs';
import type { StatHistory } from '@/api/statistics/records';
import type { TextKey } from '@/i18n/types';
import { type Day, toDay } from '@/lib/days';
import { numberOf } from '@/lib/numbers';

const yearsAgo = (years: number) => dayjs().subtract(years, 'year');
/**
 * Returns a function, so that today is read when the period is asked for and not when the module
 * loads.
 */
const months = (count: number) => () => [dayjs().subtract(count, 'month'), dayjs()] as const;

/**
 * The keys are text keys as well, and their order is that of `historyPeriods`. In 'ever', the
 * negative count reaches 30 years ahead.
 */
const periods = {
  'statistics.last_three_months': months(3),
  'statistics.last_twelve_months': months(12),
  'statistics.this_year': () => [dayjs().startOf('year'), dayjs()],
  'statistics.last_year': () => [yearsAgo(1).startOf('year'), yearsAgo(1).endOf('year')],
  'statistics.ever': () => [yearsAgo(30), yearsAgo(-30)],
} satisfies Partial<Record<TextKey, () => readonly [dayjs.Dayjs, dayjs.Dayjs]>>;

export type HistoryPeriod = keyof typeof periods;

export const historyPeriods = Object.keys(periods) as HistoryPeriod[];

/** The first and the last day of a period, as seen from today. */
export function daysOf(period: HistoryPeriod): [from: Day, to: Day] {
  const [from, to] = periods[period]();
  return [toDay(from.toDate()), toDay(to.toDate())];
}

export interface MeasuredChange {
  date: Day;
  value: number;
  /** Since the value before. */
  change: number;
}

/** Newest first. What is no number counts as 0. */
export function changesOf({ values }: StatHistory): MeasuredChange[] {
  const numbers = values.map(({ value }) => numberOf(value) ?? 0);
  return values
    .map(({ date }, index) => {
      const value = numbers[index] ?? 0;
      // The first value has none before it and is compared with itself, which gives 0. The list is
      // reversed after this, as the differences need the original order.
      return { date, value, change: value - (numbers[index - 1] ?? value) };
    })
    .reverse();
}
