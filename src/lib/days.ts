/** A calendar day where the member is, as "YYYY-MM-DD". Days compare and sort as plain texts. */
export type Day = string;

const DAY_MS = 86_400_000;

export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Local midnight of a day, also of a "2026/11/01". `new Date(day)` would be midnight UTC, yesterday in the Americas. */
export function dayToDate(day: Day): Date {
  const [year = Number.NaN, month = 1, date = 1] = String(day)
    .slice(0, 10)
    .split(/[-/]/)
    .map((part) => Number.parseInt(part, 10));
  return new Date(year, month - 1, date);
}

/** The local day of a moment, or the empty text when it is none. A text without a time zone ("2026-03-01 18:30:00") is local already. */
export function toDay(moment: Date | number | string): Day {
  if (typeof moment === 'string' && /^\d{4}-\d\d-\d\d([ T][\d:.]+)?$/.test(moment)) return moment.slice(0, 10);
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export const today = (): Day => toDay(Date.now());

export function addDays(day: Day, count: number): Day {
  const date = dayToDate(day);
  date.setDate(date.getDate() + count);
  return toDay(date);
}

/** Whole days from one day to another. Rounded, because a day with a clock change has 23 or 25 hours. */
export const daysBetween = (from: Day, to: Day): number =>
  Math.round((dayToDate(to).getTime() - dayToDate(from).getTime()) / DAY_MS);

export const mondayOf = (day: Day): Day => addDays(day, -((dayToDate(day).getDay() + 6) % 7));
