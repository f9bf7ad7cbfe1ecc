import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "24 minutes ago"; the empty text for what is no time. */
export function ageText(moment: string | undefined, now: number): string {
  const time = dayjs(moment || null).valueOf();
  // What has just come, or from a clock that is ahead, is not yet to come.
  return Number.isNaN(time) ? '' : dayjs(Math.min(time, now)).from(now);
}
