import type { DatedValue, GymVisits, PeriodRange, SeriesBucket } from '@/api/statistics/records';
import { dateText } from '@/i18n/dates';
import { findString, strings } from '@/i18n/strings';
import { weekText } from '@/i18n/unitTexts';
import { addDays, type Day, daysBetween } from '@/lib/days';
import { capitalize, textOf } from '@/lib/text';
import type { ChartPoint } from '@/ui/charts/plot';
import type { Measure } from './measures';
import { getEndpointKey, type PeriodView } from './periods';

export interface ChartSeries {
  /** The layers of the bars, from the foot up. Most charts have one. */
  chartData: readonly (readonly ChartPoint[])[];
  /** What each place along the axis is called; most are empty where a chart shows many days. */
  tickLabels: readonly string[];
}

/** A service may name the year too: "19_2026". */
export const weekNumber = (week: unknown) => textOf(week).replace(/_.*/, '');

/** "w.19". */
export const weekLabel = (week: unknown) => weekText(weekNumber(week));

const shortMonth = (day: Day) =>
  findString(`statistics.short_months.${dateText(day, 'MMMM').toLowerCase()}`) ?? dateText(day, 'MMM');

const shortWeekday = (day: Day) =>
  findString(`statistics.short_days.${dateText(day, 'dddd').toLowerCase()}`) ?? dateText(day, 'ddd');

const dayHeading = (day: Day) => capitalize(dateText(day, 'ddd DD MMM'));

const dayNumber = (day: Day) => String(Number(day.slice(-2)));

const startOf = ({ date, period_start_date }: SeriesBucket): Day => date ?? period_start_date ?? '';

const yearOf = (bucket: SeriesBucket) => textOf(bucket.year) || startOf(bucket).slice(0, 4);

/** One bar for each day, week, month or year. */
export function getRawChartData(
  buckets: readonly SeriesBucket[] = [],
  view: PeriodView,
  { inUnit, text, fullText = text }: Measure,
): ChartSeries {
  const size = getEndpointKey(view);
  const heading = (bucket: SeriesBucket) => {
    if (size === 'year') return yearOf(bucket);
    return size === 'month' ? capitalize(dateText(startOf(bucket), 'MMMM')) : dayHeading(startOf(bucket));
  };
  const points = buckets.map((bucket, index): ChartPoint => {
    const { value } = bucket;
    const label = () => [heading(bucket), fullText(value)] as const;
    return { x: index + 1, y: inUnit(value), label: value > 0 ? label : undefined };
  });
  return { chartData: [points], tickLabels: bucketLabels(buckets, view) };
}

/** Only where a name begins. */
const beginnings = (names: readonly string[]) => names.map((name, index) => (name === names[index - 1] ? '' : name));

function bucketLabels(buckets: readonly SeriesBucket[], view: PeriodView): string[] {
  const isLong = view.type === 'custom' && view.customMode === 2;
  const months = buckets.map((bucket) => shortMonth(startOf(bucket)));
  switch (getEndpointKey(view)) {
    case 'day':
      return buckets.map((bucket) => (view.type === '7d' ? shortWeekday(startOf(bucket)) : dayNumber(startOf(bucket))));
    case 'year':
      return buckets.map(yearOf);
    case 'month':
      return isLong ? beginnings(buckets.map(yearOf)) : months;
    case 'week': {
      const showsMonths = view.type === '6m' || (view.type === 'custom' && view.customMode === 1);
      if (!showsMonths) return buckets.map(({ period }) => weekLabel(period));
      // The first week often begins in the last days of the month before.
      const [first = '', ...others] = beginnings(months);
      return others[0] ? ['', ...others] : [first, ...others];
    }
  }
}

const visitKinds = ['classes', 'gym_workouts', 'pt_workouts'] as const;

/** Check-ins as three layers: classes, workouts at the gym, and those with a trainer. */
export function getFendraRawChartData(
  { days = [], weeks = [] }: Pick<GymVisits, 'days' | 'weeks'>,
  period: 'day' | 'week',
): ChartSeries {
  const rows =
    period === 'day'
      ? days.map((row) => ({ ...row, heading: dayHeading(row.date), tick: dayNumber(row.date) }))
      : weeks.map((row) => ({ ...row, heading: weekLabel(row.week), tick: weekLabel(row.week) }));
  return {
    chartData: visitKinds.map((kind) =>
      rows.map(({ heading, ...row }, index): ChartPoint => {
        const count = row[kind];
        const label = () => [heading, `${strings(`statistics.${kind}`)}: ${count}`] as const;
        return { x: index + 1, y: count, label: count > 0 ? label : undefined };
      }),
    ),
    tickLabels: rows.map(({ tick }) => tick),
  };
}

/** The value of each day, which holds until the next one. There is none before the first that is known, nor after today. */
export function getArrayOfDays(
  { fromDate, toDate }: PeriodRange,
  values: readonly DatedValue[],
  today: Day,
  start?: number,
) {
  const known = new Map([...values].reverse().map(({ date, value }) => [date, value]));
  let held = start;
  return Array.from({ length: Math.max(0, daysBetween(fromDate, toDate) + 1) }, (_, index) => {
    const date = addDays(fromDate, index);
    held = known.get(date) ?? held;
    return { date, value: date > today ? undefined : held };
  });
}

/** A curve over the days of a period: weight or form. `start` is the last value before it. */
export function getDailyChartData(
  values: readonly DatedValue[],
  range: PeriodRange,
  view: PeriodView,
  { inUnit, text }: Measure,
  today: Day,
  start?: number,
): ChartSeries {
  const days = getArrayOfDays(range, values, today, start);
  const { type, customMode } = view;
  const isShort = getEndpointKey(view) === 'day' || (type === 'custom' && !customMode);
  const tickOf = (day: Day) => {
    if (isShort) return dayNumber(day);
    if (type === 'custom' && customMode === 2) return day.endsWith('-01-01') ? day.slice(0, 4) : '';
    return day.endsWith('-01') ? shortMonth(day) : '';
  };
  return {
    chartData: [
      days.flatMap(({ date, value }, index) =>
        value === undefined
          ? []
          : [{ x: index + 1, y: inUnit(value), label: () => [dayHeading(date), text(value)] as const }],
      ),
    ],
    tickLabels: days.map(({ date }) => tickOf(date)),
  };
}
