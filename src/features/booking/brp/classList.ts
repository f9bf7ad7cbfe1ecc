import dayjs from 'dayjs';
import type { BrpBooking, BrpClass, Duration, Named } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import type { ClassFilter } from '@/store/brp/reducer';

export type BookedClass = BrpClass & Partial<Pick<BrpBooking, 'groupActivityBooking' | 'waitingListBooking'>>;

/** The classes that start on a day where the member is, earliest first. */
export const classesOn = (day: Day, week: readonly BrpClass[]): BrpClass[] =>
  week
    .filter(({ duration }) => dateText(duration.start, 'YYYY-MM-DD') === day)
    .sort((one, other) => dayjs(one.duration.start).diff(other.duration.start));

/** The chosen gyms are no part of it: only their classes are asked for. */
export const applyFilters = (classes: readonly BrpClass[], { workoutType, instructor }: ClassFilter): BrpClass[] =>
  classes.filter(
    ({ name, instructors }) =>
      (workoutType.length === 0 || workoutType.includes(name)) &&
      (instructor.length === 0 || instructor.some((chosen) => instructors?.some(({ id }) => id === chosen.id))),
  );

/** How many kinds of filter are in use. */
export const countFilters = ({ gym, workoutType, instructor }: ClassFilter, withGyms = true): number =>
  [withGyms ? gym : [], workoutType, instructor].filter(({ length }) => length > 0).length;

export const findBooking = (bookings: readonly BrpBooking[] | undefined, classId: number): BrpBooking | undefined =>
  bookings?.find(({ groupActivity }) => groupActivity?.id === classId);

/** The class with what the member holds of it. */
export function withBooking(one: BrpClass, booking: BrpBooking | undefined): BookedClass {
  const { groupActivityBooking, waitingListBooking } = booking ?? {};
  return {
    ...one,
    ...(groupActivityBooking && { groupActivityBooking }),
    ...(waitingListBooking && { waitingListBooking }),
  };
}

/** All that the pickers of the filter can offer, in the order in which the week holds it. */
export function choicesIn(week: readonly BrpClass[]): { workoutTypes: string[]; instructors: Named[] } {
  const instructors = new Map<number, Named>();
  for (const one of week.flatMap(({ instructors: all }) => all ?? [])) {
    if (!instructors.has(one.id)) instructors.set(one.id, one);
  }
  return { workoutTypes: [...new Set(week.map(({ name }) => name))], instructors: [...instructors.values()] };
}

/** "45 min". */
export function lengthText({ start, end }: Duration): string {
  const minutes = dayjs(end).diff(start, 'minute', true);
  return Number.isFinite(minutes) ? `${minutes} ${strings('minutes_short')}` : '';
}

export const namesOf = (list: readonly Named[] | undefined): string =>
  joinTexts(list?.map(({ name }) => name) ?? [], ',');
