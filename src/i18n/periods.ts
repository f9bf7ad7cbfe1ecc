import { type Day, daysBetween } from '@/lib/days';
import { strings } from './strings';

/** What runs from one day to another, both included. */
export interface Period {
  start_date: Day;
  end_date: Day;
}

const counted = (days: number, text: (days: number) => string): string => (Number.isNaN(days) ? '' : text(days));

/** "Starts in 3 days". What has not begun on its first day starts tomorrow at the latest. */
export const startsText = (start: Day, now: Day): string =>
  counted(Math.max(1, daysBetween(now, start)), (days) =>
    days === 1 ? strings('challenges.starts_tomorrow') : strings('challenges.starts_in_x_days', { count: days }),
  );

const dayNumber = (start: Day, now: Day) => daysBetween(start, now) + 1;

/** "Day 4". */
export const dayText = (start: Day, now: Day): string =>
  counted(dayNumber(start, now), (day) => `${strings('challenges.day')} ${day}`);

/** "4 of 28 days". */
export const dayOfPeriodText = ({ start_date, end_date }: Period, now: Day): string =>
  counted(daysBetween(start_date, end_date) + 1, (days) =>
    strings('challenges.day_of_x_days', { day: dayNumber(start_date, now), count: days }),
  );
