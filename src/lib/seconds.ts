import { twoDigits } from './days';
import { numberOf } from './numbers';

/** What is no number counts as no time. */
export function splitSeconds(seconds: unknown) {
  const total = numberOf(seconds) ?? 0;
  return { hours: Math.floor(total / 3600), minutes: Math.floor(total / 60) % 60, seconds: total % 60 };
}

/** A countdown's whole seconds as "1:05", and from an hour on as "1:2:05". */
export function formatSeconds(total: number): string {
  const { hours, minutes, seconds } = splitSeconds(total);
  const rest = `${minutes}:${twoDigits(seconds)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

/** "00:45:00". */
export const clockText = (total = 0): string => Object.values(splitSeconds(total)).map(twoDigits).join(':');
