import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { Duration } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { capitalize } from '@/lib/text';

dayjs.extend(relativeTime);

/** "Monday 21 December, 17:30". */
export const momentText = (moment: string): string => capitalize(dateText(moment, 'dddd DD MMMM[, ]HH:mm'));

/** "An hour", "45 minutes". */
export function lengthInWords({ start, end }: Duration): string {
  const [from, to] = [dayjs(start), dayjs(end)];
  return from.isValid() && to.isValid() ? to.from(from, true) : '';
}
