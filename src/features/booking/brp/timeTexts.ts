import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { Duration } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { capitalize } from '@/lib/text';
import { lengthText } from './classList';

dayjs.extend(relativeTime);

/** "Monday 21 December, 17:30". */
export const momentText = (moment: string): string => capitalize(dateText(moment, 'dddd DD MMMM[, ]HH:mm'));

/** "an hour", "30 minutes", but "45 min": in words that would be an hour too. */
export function lengthInWords(duration: Duration): string {
  const { start, end } = duration;
  const minutes = dayjs(end).diff(start, 'minute', true);
  return minutes < 45 || minutes % 60 === 0 ? dayjs(end).from(start, true) : lengthText(duration);
}
