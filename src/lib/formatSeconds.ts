import { twoDigits } from './days';

/** A countdown's whole seconds as "1:05", and from an hour on as "1:2:05". */
export function formatSeconds(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = `${Math.floor(seconds / 60) % 60}:${twoDigits(seconds % 60)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}
