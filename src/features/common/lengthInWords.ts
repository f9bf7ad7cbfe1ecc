import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { minutesText } from '@/i18n/times';

dayjs.extend(relativeTime);

/** "30 minutes", "an hour", but "45 min": in words that would be an hour too. */
export function lengthInWords(seconds: number): string {
  const minutes = Math.round(seconds / 60);
  const reads = minutes < 45 || minutes % 60 === 0;
  return reads ? dayjs(seconds * 1000).from(dayjs(0), true) : minutesText(seconds);
}
