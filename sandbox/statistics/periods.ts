import type { DatedValue, Period, SeriesBucket } from '@/api/statistics/records';

// Days are only counted here, never shown as moments, so UTC is safe and knows no clock change.
const DAY_MS = 86_400_000;

export const shifted = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);

export const firstDayOf: Record<Period, (day: string) => string> = {
  day: (day) => day,
  week: (day) => shifted(day, -((new Date(day).getUTCDay() + 6) % 7)),
  month: (day) => `${day.slice(0, 7)}-01`,
  year: (day) => `${day.slice(0, 4)}-01-01`,
};

/** A week belongs to the year of its Thursday. */
export function weekNumberOf(monday: string): number {
  const thursday = shifted(monday, 3);
  return Math.floor((Date.parse(thursday) - Date.parse(firstDayOf.year(thursday))) / DAY_MS / 7) + 1;
}

const monthName = (day: string, culture: string) =>
  new Date(day).toLocaleString(culture, { month: 'long', timeZone: 'UTC' });

/** Each size of bar says in its own way which one it is. */
export const bucketOf: Record<Period, (first: DatedValue, culture: string) => SeriesBucket> = {
  day: (first) => first,
  week: ({ date, value }) => ({ period: weekNumberOf(date), period_start_date: date, value }),
  month: ({ date, value }, culture) => ({
    period: monthName(date, culture),
    period_start_date: date,
    year: Number(date.slice(0, 4)),
    value,
  }),
  year: ({ date, value }) => ({ year: Number(date.slice(0, 4)), value }),
};

export const tenths = (value: number) => Math.round(value * 10) / 10;

export const totalOf = (values: { value: number }[]) => tenths(values.reduce((sum, { value }) => sum + value, 0));

export const highestOf = (values: { value: number }[]) => Math.max(0, ...values.map(({ value }) => value));

export const within = <T extends { date: string }>(values: T[], start = '0000', end = '9999') =>
  values.filter(({ date }) => date >= start && date <= end);

/** One sum for every period of the range, also for the empty ones. */
export function summed(values: DatedValue[], period: Period, start: string, end: string): DatedValue[] {
  const firstDays = new Set<string>();
  for (let day = start; day <= end; day = shifted(day, 1)) firstDays.add(firstDayOf[period](day));
  const counted = within(values, start, end);
  return [...firstDays].map((date) => ({
    date,
    value: totalOf(counted.filter((one) => firstDayOf[period](one.date) === date)),
  }));
}
