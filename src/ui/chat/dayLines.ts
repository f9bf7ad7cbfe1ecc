import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { dateText } from '@/i18n/dates';

// For the ordinal day of the month.
dayjs.extend(advancedFormat);

interface Dated {
  createdAt: string;
}

function patternFor(time: dayjs.Dayjs): string {
  const today = dayjs();
  const sunday = (date: dayjs.Dayjs) => date.subtract(date.day(), 'day');
  if (sunday(time).isSame(sunday(today), 'day')) return 'dddd HH:mm';
  return time.isSame(today, 'year') ? 'Do MMMM HH:mm' : 'Do MMMM YYYY HH:mm';
}

/** What stands above the first message of a day; nothing above the others. `older` is the message before this one. */
export function dayLineOf(message: Dated, older: Dated | undefined): string {
  const time = dayjs(message.createdAt);
  if (older && time.isSame(older.createdAt, 'day')) return '';
  return dateText(message.createdAt, patternFor(time));
}
