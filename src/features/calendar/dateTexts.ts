import dayjs from 'dayjs';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { type Day, daysBetween, dayToDate, mondayOf } from '@/lib/days';
import { joinTexts } from '@/lib/text';

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

// biome-ignore format: a year reads best in two lines
const MONTHS = [
  'january', 'february', 'march', 'april', 'may', 'june',
  'july', 'august', 'september', 'october', 'november', 'december',
] as const;

export function weekdayText(day: Day): string {
  const weekday = WEEKDAYS[dayToDate(day).getDay()];
  return weekday ? strings(`day.${weekday}`) : '';
}

const inOneWeek = (day: Day, other: Day) => mondayOf(day) === mondayOf(other);
const inOneMonth = (day: Day, other: Day) => other.startsWith(String(day).slice(0, 7));
const inOneYear = (day: Day, other: Day) => other.startsWith(String(day).slice(0, 4));

/** A day as seen from `today`: the further back, the less exact. */
export function formatDate(day: Day, today: Day): string {
  const daysAgo = daysBetween(day, today);
  if (Number.isNaN(daysAgo)) return '';
  if (daysAgo === 0) return strings('today');
  if (daysAgo === 1) return strings('yesterday');
  const date = dayToDate(day);
  if (inOneWeek(day, today)) return weekdayText(day);
  if (inOneMonth(day, today)) return daysAgo > 0 ? strings('days_ago', { count: daysAgo }) : dateText(date, 'D MMM');
  const month = MONTHS[date.getMonth()];
  return month && inOneYear(day, today) ? strings(`month.${month}`) : day;
}

/** Like `formatDate`, but the other weeks of this year name the day. */
export const formatWorkoutDate = (day: Day, today: Day): string =>
  inOneYear(day, today) && !inOneWeek(day, today) ? dateText(day, 'D MMM') : formatDate(day, today);

/** "2 m 5 s". No time at all gives the empty text. */
export function formatDurationInMinAndSec(seconds: number): string {
  const total = Math.round(seconds);
  return joinTexts([total >= 60 && `${Math.floor(total / 60)} m`, total % 60 > 0 && `${total % 60} s`], ' ');
}

/** The time between two moments in its largest unit, in English: "3 days". */
export function formattedDuration(start: Date | number, end: Date | number): string {
  for (const unit of ['year', 'month', 'day', 'hour', 'minute', 'second'] as const) {
    const count = dayjs(end).diff(start, unit);
    if (count > 0) return `${count} ${unit}${count === 1 ? '' : 's'}`;
  }
  return 'Now';
}
