import { strings } from '@/i18n/strings';
import { twoDigits } from '@/lib/days';

export const DEFAULT_SECONDS = 3600;

/** A screen that has been open for longer than this is taken to have been open during the activity. */
const MEASURED_FROM_SECONDS = 300;

export interface ChosenDuration {
  seconds: number;
  /** Absent for the default. */
  source?: 'input' | 'measured' | 'suggestion';
}

export function getDuration(entered: number | undefined, measured = 0, remembered = 0): ChosenDuration {
  if (entered) return { seconds: entered, source: 'input' };
  if (measured > MEASURED_FROM_SECONDS) return { seconds: measured, source: 'measured' };
  return remembered > 0 ? { seconds: remembered, source: 'suggestion' } : { seconds: DEFAULT_SECONDS };
}

export const splitSeconds = (total: number) => ({
  hours: Math.floor(total / 3600),
  minutes: Math.floor((total % 3600) / 60),
  seconds: total % 60,
});

/** "1h 02m 05s", without the seconds when there are none. */
export function durationText(total: number): string {
  const { hours, minutes, seconds } = splitSeconds(total);
  const rest = seconds ? ` ${twoDigits(seconds)}${strings('seconds_shorter')}` : '';
  return `${hours}${strings('hours_short')}\u00a0${twoDigits(minutes)}${strings('minutes_shorter')}${rest}`;
}

/** "00:45:00". */
export const clockText = (total = 0): string => Object.values(splitSeconds(total)).map(twoDigits).join(':');

/** "Rest 1m 05s". */
export function restText(total = 0): string {
  const minutes = total >= 60 ? ` ${Math.floor(total / 60)}${strings('minutes_shorter')}` : '';
  const seconds = total % 60 ? ` ${twoDigits(total % 60)}${strings('seconds_shorter')}` : '';
  return strings('workout.rest') + minutes + seconds;
}
