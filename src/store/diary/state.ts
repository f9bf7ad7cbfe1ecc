import type { NotationRecord, TestNotation } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import type { Offset } from '../paging';

export interface RecentQuery {
  offset?: number;
  start?: Day;
  end?: Day;
  types?: string;
  number?: number;
}

/** The entries of a coach program that its plan shows. */
export interface CoachProductNotations {
  programId?: number | string;
  /** The days that were loaded as a whole. */
  days?: { start: Day; end: Day };
  /** Where the next page of earlier entries starts. */
  prev_start?: Offset;
  next_start?: Offset;
  data?: NotationRecord[];
}

/** What Quillon's home shows of a program. */
export interface ProgramSchedule {
  entries?: NotationRecord[];
  /** Which of the letter's four parts are written. Empty for a program without a letter. */
  written?: boolean[];
}

export const initialDiaryState = {
  /** The first ten of `activities`, loaded by themselves. */
  latestActivities: [] as NotationRecord[],
  /** All that is performed, newest first. */
  activities: [] as NotationRecord[],
  activitiesNextOffset: 0 as Offset,
  activitiesHasMore: true,
  /** From today on, earliest first. */
  plannedActivities: [] as NotationRecord[],
  plannedActivitiesNextOffset: 0 as Offset,
  /** Plans of yesterday and before, newest first. */
  missedActivities: [] as NotationRecord[],
  missedActivitiesCount: 0,
  missedActivitiesNextOffset: 0 as Offset,
  /** Plans of today and the next six days. The count is that of all plans from today on. */
  upcomingActivities: [] as NotationRecord[],
  upcomingActivitiesCount: 0,
  upcomingActivitiesNextOffset: 0 as Offset,
  havePlannedActivities: false,
  recentActivities: [] as NotationRecord[],
  /** What they were last asked for; nothing until then. */
  recentQuery: undefined as RecentQuery | undefined,
  tests: [] as TestNotation[],
  coachProductNotations: {} as CoachProductNotations,
  /** By program, as last seen. */
  schedules: {} as Partial<Record<number, ProgramSchedule>>,
};

export type DiaryState = typeof initialDiaryState;

export const PAGED_LISTS = ['activities', 'plannedActivities', 'missedActivities', 'upcomingActivities'] as const;

export type PagedList = (typeof PAGED_LISTS)[number];
