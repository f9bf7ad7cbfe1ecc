import dayjs from 'dayjs';
import { strings } from './strings';

/** Seconds as "45 min 30 sec". There is no hours part, and no time at all gives the empty text. */
export function formatDuration(seconds: number | null | undefined): string {
  const total = Math.round(seconds ?? 0);
  const parts = [
    { count: Math.floor(total / 60), unit: strings('minutes_short') },
    { count: total % 60, unit: strings('seconds_short') },
  ];
  return parts
    .filter(({ count }) => count > 0)
    .map(({ count, unit }) => `${count} ${unit}`)
    .join(' ');
}

/** When a message came, as exactly as its age deserves. */
export function defineChatTime(time: string | number): string {
  const then = dayjs(time);
  const hours = dayjs().diff(then, 'hour');
  // The server's clock may be slightly ahead of the phone's.
  if (hours < 1) return `${Math.max(0, dayjs().diff(then, 'minute'))} ${strings('minutes_short')}`;
  if (hours < 24) return then.format('HH:mm');
  if (hours < 7 * 24) return then.format('ddd');
  if (hours < 365 * 24) return then.format('D MMM').toLowerCase().replace(/\.?$/, '.');
  return then.format('YYYY-MM-DD');
}
