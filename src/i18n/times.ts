import dayjs from 'dayjs';
import { twoDigits } from '@/lib/days';
import { numberOf } from '@/lib/numbers';
import { splitSeconds } from '@/lib/seconds';
import { joinTexts } from '@/lib/text';
import { dateText } from './dates';
import { currentLocale, strings } from './strings';
import { type Amount, amountText } from './unitTexts';

// Lengths of time are kept in seconds. A running clock is drawn by `lib/seconds`.

/** "45 min 30 sec". There is no hours part, and no time at all gives the empty text. */
export function formatDuration(seconds: Amount): string {
  const total = Math.round(numberOf(seconds) ?? 0);
  const rest = total % 60;
  return joinTexts([total >= 60 && minutesText(total - rest), rest > 0 && secondsText(rest)], ' ');
}

/** "46 min", to the nearest minute. */
export const minutesText = (seconds: Amount): string =>
  amountText(Math.round((numberOf(seconds) ?? Number.NaN) / 60), strings('minutes_short'));

/** "90 sec". */
export const secondsText = (seconds: Amount): string => amountText(seconds ?? 0, strings('seconds_short'));

/** "1h 02m 05s", without the seconds when there are none. */
export function hoursText(total: number): string {
  const { hours, minutes, seconds } = splitSeconds(total);
  const rest = seconds ? ` ${twoDigits(seconds)}${strings('seconds_shorter')}` : '';
  return `${hours}${strings('hours_short')}\u00a0${twoDigits(minutes)}${strings('minutes_shorter')}${rest}`;
}

/** "Rest 1m 05s". */
export function restText(total = 0): string {
  const minutes = total >= 60 ? ` ${Math.floor(total / 60)}${strings('minutes_shorter')}` : '';
  const seconds = total % 60 ? ` ${twoDigits(total % 60)}${strings('seconds_shorter')}` : '';
  return strings('workout.rest') + minutes + seconds;
}

/** The time of a diary entry: more than a minute in whole minutes, anything else in the unit that it came with. That is seconds, unless it says so. */
export function loggedTime(duration: Amount, unit?: string | null) {
  const value = numberOf(duration) ?? 0;
  if (unit && unit !== 'seconds') return { value, unit };
  return value > 60
    ? { value: Math.floor(value / 60), unit: strings('minutes_short') }
    : { value, unit: strings('diary.seconds') };
}

/** The same as a text: "60 min", or "-" for no time. */
export function formatNotationDuration(duration: Amount, unit?: string | null): string {
  const time = loggedTime(duration, unit);
  return time.value ? amountText(time.value, time.unit) : '-';
}

/** When a message came, as exactly as its age deserves. */
export function defineChatTime(time: string | number, now: number): string {
  const then = dayjs(time);
  if (!then.isValid()) return '';
  const hours = dayjs(now).diff(then, 'hour');
  // The server's clock may be slightly ahead of the phone's.
  if (hours < 1) return `${Math.max(0, dayjs(now).diff(then, 'minute'))} ${strings('minutes_short')}`;
  if (hours < 24) return then.format('HH:mm');
  if (hours < 7 * 24) return then.format('ddd');
  if (hours < 365 * 24)
    return currentLocale() === 'en' ? `${then.format('D MMM').toLowerCase()}.` : dateText(time, 'D MMM');
  return then.format('YYYY-MM-DD');
}
