import { getUserLanguage } from '@/config/locale';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { weekText } from '@/i18n/unitTexts';
import { addDays, type Day, daysBetween, mondayOf } from '@/lib/days';
import { capitalize } from '@/lib/text';

export interface StripDay {
  key: Day;
  weekday: string;
  dayOfMonth: string | number;
}

export const MARKERS = ['performed', 'notations', 'bookings', 'planned', 'queued', 'missed'] as const;

export type Marker = (typeof MARKERS)[number];

/** What a day holds: a count or a flag for each marker. */
export type DayCounts = Partial<Record<Marker, number | boolean | null>>;

export const hasAnyMarker = (days: Readonly<Partial<Record<Day, DayCounts>>> = {}): boolean =>
  Object.values(days).some((counts) => MARKERS.some((marker) => counts?.[marker]));

/** The days come in whole weeks from a Monday, and each week is a page. */
export const WEEK = 7;

export const pageOf = (index: number): number => Math.max(0, Math.floor(index / WEEK));

/** An ISO week belongs to the year that holds its Thursday. */
export function isoWeek(day: Day): number {
  const thursday = addDays(mondayOf(day), 3);
  return Math.floor(daysBetween(`${thursday.slice(0, 4)}-01-01`, thursday) / WEEK) + 1;
}

const monthName = (day: Day) => capitalize(dateText(day, 'MMMM'));

/** "March w.12". */
export const monthAndWeek = (day: Day): string => `${monthName(day)} ${weekText(isoWeek(day))}`;

/** German members get the month alone. */
export const weekTitle = (day: Day): string => (getUserLanguage() === 'de' ? monthName(day) : monthAndWeek(day));

/** What a screen reader says of a day and its markers. */
export const dayLabel = (day: Day, isToday: boolean, markers: readonly Marker[]): string =>
  [
    capitalize(dateText(day, 'dddd D MMMM')),
    ...(isToday ? [strings('today')] : []),
    ...markers.map((marker) => strings(`kit.day_has_${marker}`)),
  ].join(', ');

/** True when the days were named in another language than today's. */
export function needsRelabel(days: readonly StripDay[], index: number): boolean {
  const monday = days[pageOf(index) * WEEK];
  return monday !== undefined && dateText(mondayOf(monday.key), 'ddd') !== monday.weekday;
}
