/*
 * Picks and words what lists show of the calendar's classes: those of one day in order of their
 * start, their length and the names that go with them.
 */
import dayjs from 'dayjs';
import type { BrpClass, Duration, Named } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import type { Day } from '@/lib/days';
import { joinTexts } from '@/lib/text';

/** The classes that start on a day where the member is, earliest first. */
export const classesOn = (day: Day, week: readonly BrpClass[]): BrpClass[] =>
  week
    .filter(({ duration }) => dateText(duration.start, 'YYYY-MM-DD') === day)
    .sort((one, other) => dayjs(one.duration.start).diff(other.duration.start));

/** "45 min". */
export function lengthText({ start, end }: Duration): string {
  // The last argument keeps fractions, where dayjs would otherwise cut to whole minutes. 10:00 to
  // 10:45 gives 45.
  const minutes = dayjs(end).diff(start, 'minute', true);
  return amountText(minutes, strings('minutes_short'));
}

export const namesOf = (list: readonly Named[] | undefined): string =>
  joinTexts(list?.map(({ name }) => name) ?? [], ',');
