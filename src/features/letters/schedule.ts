import dayjs from 'dayjs';
import type { NotationRecord } from '@/api/diary/records';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { weeksBetween } from '@/features/coaching/plan';
import { type Day, toDay } from '@/lib/days';
import type { ProgramSchedule } from '@/store/diary/state';

/** A program with a letter has as many weeks as that has parts, and one more. */
const LETTER_WEEKS = 5;

/** Longer than any course, so that a wrong date does not make the bar endless. */
const COURSE_WEEKS = 260;

export type Week = NotationRecord[];

export interface Schedule {
  weeks: Week[];
  /** The week to begin with. It may lie outside of the weeks: before a course starts, or after its last task. */
  opening: number;
  isOpen: (week: number) => boolean;
}

/** The entries by calendar week, counted from the one that holds the program's first day. Others are left out. */
function placeInWeeks(entries: readonly NotationRecord[], start: Day, weeks: Week[], limit: number): Week[] {
  for (const entry of entries) {
    const index = weeksBetween(start, toDay(entry.data.date));
    if (!(index >= 0 && index < limit)) continue;
    while (weeks.length <= index) weeks.push([]);
    weeks[index]?.push(entry);
  }
  return weeks;
}

/** Each part of the letter that is written opens the week after it. */
export function letterSchedule(start: Day, { entries = [], written = [] }: ProgramSchedule): Schedule {
  const weeks = Array.from({ length: LETTER_WEEKS }, (): Week => []);
  return {
    weeks: placeInWeeks(entries, start, weeks, LETTER_WEEKS),
    opening: written.lastIndexOf(true) + 1,
    isOpen: (week) => week === 0 || !!written[week - 1],
  };
}

/** A course opens its weeks by the calendar. */
export function courseSchedule(start: Day, { entries = [] }: ProgramSchedule, today: Day): Schedule {
  const thisWeek = weeksBetween(start, today);
  return {
    weeks: placeInWeeks(entries, start, [], COURSE_WEEKS),
    // Only whole days count, so that the first week's tasks are there on the eve of the course.
    opening: Math.floor(dayjs(today).endOf('day').diff(start, 'day') / 7),
    isOpen: (week) => week === 0 || week <= thisWeek,
  };
}

export const isCourse = ({ type }: Pick<HubProgramItem, 'type'>): boolean => type === 'course';
