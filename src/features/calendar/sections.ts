/*
 * Sorts a day's entries and booked classes into named sections, and adds the booked classes to the
 * diary's counts per day. Both take a class as something planned, so the sections and the counts
 * have to change together if that rule does.
 */
import type { Participation } from '@/api/booking/chain/records';
import type { DiaryDay, NotationRecord } from '@/api/diary/records';
import { type Day, dayToDate } from '@/lib/days';

/**
 * The order here is the order of the sections on screen.
 */
const SECTIONS = ['missed', 'performed', 'planned', 'notations'] as const;

type SectionName = (typeof SECTIONS)[number];

export interface Section {
  name: SectionName;
  classes: readonly Participation[];
  entries: NotationRecord[];
}

export type DiaryCounts = Readonly<Partial<Record<Day, DiaryDay>>>;

function sectionOf({ data }: NotationRecord, today: Day): SectionName {
  // An entry with an undefined date is taken as today's, so it can be planned but not missed.
  const { status, date = today } = data;
  if (status === 'performed') return 'performed';
  // Skipped entries land here too, as do planned ones whose date cannot be read.
  if (status !== 'planned' || !date || Number.isNaN(dayToDate(date).getTime())) return 'notations';
  return date < today ? 'missed' : 'planned';
}

/** The sections of one day that hold anything. Its booked classes count as planned. */
export const daySections = (
  entries: readonly NotationRecord[],
  classes: readonly Participation[],
  today: Day,
): Section[] =>
  SECTIONS.map((name) => ({
    name,
    classes: name === 'planned' ? classes : [],
    entries: entries.filter((entry) => sectionOf(entry, today) === name),
  })).filter((section) => section.classes.length + section.entries.length > 0);

/** The diary's counts, with each booked class as one more planned activity. */
export function withBookedClasses(diary: DiaryCounts, classes: readonly Participation[]): DiaryCounts {
  // The outer copy and the new object per day leave the caller's counts untouched. Two classes on
  // one day add 2, because each round reads from the copy.
  const marked = { ...diary };
  for (const { booking } of classes) {
    const counts = marked[booking.date];
    if (counts) marked[booking.date] = { ...counts, planned: (counts.planned ?? 0) + 1 };
  }
  return marked;
}
