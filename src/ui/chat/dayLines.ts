import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { dateText } from '@/i18n/dates';
import type { Day } from '@/lib/days';

// For the ordinal day of the month.
dayjs.extend(advancedFormat);

interface Dated {
  createdAt: string;
}

function patternFor(time: dayjs.Dayjs, today: Day): string {
  const sunday = (date: dayjs.Dayjs) => date.subtract(date.day(), 'day');
  if (sunday(time).isSame(sunday(dayjs(today)), 'day')) return 'dddd HH:mm';
  return time.isSame(today, 'year') ? 'Do MMMM HH:mm' : 'Do MMMM YYYY HH:mm';
}

/** What stands above the first message of a day; nothing above the others. `older` is the message before this one. */
export function dayLineOf(message: Dated, older: Dated | undefined, today: Day): string {
  const time = dayjs(message.createdAt);
  if (older && time.isSame(older.createdAt, 'day')) return '';
  return dateText(message.createdAt, patternFor(time, today));
}
