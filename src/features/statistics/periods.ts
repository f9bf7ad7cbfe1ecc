/*
 * Works out which days a statistics page covers, how it steps to the period before or after, how
 * long its bars are and what the period is called. Ranges go in and out as plain days that include
 * both ends, and dayjs is used only for the steps between. The length class of a custom range is
 * the number that `customMode` takes when the bar length is chosen.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { Period, PeriodRange, Span } from '@/api/statistics/records';
import { dateText, rangeText } from '@/i18n/dates';
import type { TextKey } from '@/i18n/types';
import { type Day, toDay } from '@/lib/days';

/** Which bars a page shows. */
export interface PeriodView {
  type: Span;
  /** The side of the switch: 0 for the finer bars, 1 for the coarser. */
  selectedIndicator?: 0 | 1;
  /** The length of a custom period: under three months, up to a year, or longer. */
  customMode?: 0 | 1 | 2;
}

/** How many months a step moves by. */
const MONTHS: Partial<Record<Span, number>> = { '3m': 3, '6m': 6, '12m': 12 };
const DAYS: Partial<Record<Span, number>> = { '7d': 7, '14d': 14 };

const rangeOf = (from: Dayjs, to: Dayjs): PeriodRange => ({
  fromDate: toDay(from.toDate()),
  toDate: toDay(to.toDate()),
});

/** The period that `today` belongs to. */
export function getCurrentPeriod(type: Span, today: Day, customStart?: Day): PeriodRange {
  const now = dayjs(today);
  // A calendar month back, not 30 days: 15 May gives 15 April to 15 May.
  if (type === '30d') return rangeOf(now.subtract(1, 'month'), now);
  if (type === '12m') return rangeOf(now.startOf('year'), now.endOf('year'));
  if (type === 'custom') return rangeOf(customStart ? dayjs(customStart) : now.startOf('year'), now);
  const days = DAYS[type];
  if (days) return rangeOf(now.subtract(days, 'day'), now);
  // Whole months, with the current one counted: `3m` on 15 May goes back two months, to 1 March,
  // and ends on 31 May. `1m` has no entry in MONTHS and counts as 1.
  return rangeOf(now.subtract((MONTHS[type] ?? 1) - 1, 'month').startOf('month'), now.endOf('month'));
}

function movePeriod(type: Span, { fromDate, toDate }: PeriodRange, steps: -1 | 1): PeriodRange {
  const [from, to] = [dayjs(fromDate), dayjs(toDate)];
  const days = DAYS[type];
  // Neighbouring periods share a day: 8 to 15 May steps back to 1 to 8 May.
  if (days) return rangeOf(from.add(steps * days, 'day'), to.add(steps * days, 'day'));
  const months = steps * (MONTHS[type] ?? 1);
  const moved = [from.add(months, 'month'), to.add(months, 'month')] as const;
  // Adding months keeps the day number, so 29 February plus three is 29 May; snapping to the
  // month's end makes it 31 May. `30d` starts within a month and must not snap.
  return type === '30d' ? rangeOf(...moved) : rangeOf(moved[0].startOf('month'), moved[1].endOf('month'));
}

export const getBackPeriod = (type: Span, range: PeriodRange) => movePeriod(type, range, -1);
export const getNextPeriod = (type: Span, range: PeriodRange) => movePeriod(type, range, 1);

export function definePeriodDuration({ fromDate, toDate }: PeriodRange): 0 | 1 | 2 {
  // Only full months count: 15 January to 14 April is 2, a day more is 3. Exactly 12 still gives
  // 1.
  const months = dayjs(toDate).diff(fromDate, 'month');
  if (months > 12) return 2;
  return months >= 3 ? 1 : 0;
}

/** How much time one bar stands for. */
export function getEndpointKey({ type, selectedIndicator = 0, customMode }: PeriodView): Period {
  if (type === 'custom' && customMode === 2) return selectedIndicator ? 'year' : 'month';
  if (type === '6m' || type === '12m' || type === 'custom') return selectedIndicator ? 'month' : 'week';
  return type === '3m' ? 'week' : 'day';
}

/** "December 2025 - February 2026". */
export function getDailyPeriodLabel({ fromDate, toDate }: PeriodRange, type: Span): string {
  if (type === '12m') return dateText(fromDate, 'YYYY');
  if (type === '1m' || type === 'custom') return dateText(fromDate, 'MMMM YYYY');
  const pattern = type === '3m' || type === '6m' ? 'MMMM' : 'DD MMMM';
  const inOneYear = fromDate.slice(0, 4) === toDate.slice(0, 4);
  // Days within one year go without it, as in "01 May - 08 May"; across two years both ends carry
  // it.
  const last = pattern === 'MMMM' || !inOneYear ? `${pattern} YYYY` : pattern;
  return rangeText(dateText(fromDate, inOneYear ? pattern : last), dateText(toDate, last));
}

/** The choices over a measurement's history. */
export const PERIOD: readonly TextKey[] = [
  'statistics.period_placeholder',
  'statistics.last_three_months',
  'statistics.last_6_months',
  'statistics.this_year',
  'statistics.previous_year',
  'statistics.everything',
];
