import { type Day, dayToDate } from '@/lib/days';

const MINUTE_MS = 60_000;

/** What is left until a day begins, in whole minutes. Nothing once it has. */
export function timeUntil(start: Day, now: number) {
  const left = dayToDate(start).getTime() - now;
  if (!(left >= 0)) return undefined;
  const minutes = Math.floor(left / MINUTE_MS);
  return { days: Math.floor(minutes / 1440), hours: Math.floor(minutes / 60) % 24, minutes: minutes % 60 };
}
