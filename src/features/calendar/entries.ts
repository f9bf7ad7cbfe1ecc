import type { NotationData, NotationRecord, WorkoutData } from '@/api/diary/records';
import { shownName } from '@/i18n/shownName';
import type { Day } from '@/lib/days';

/** What the cards read. Only workouts have it all, but any kind of entry may bring some of it. */
export type CardData = NotationData & Partial<Omit<WorkoutData, keyof NotationData | 'type'>> & { type?: string };

export const cardData = (entry: NotationRecord): CardData => entry.data;

export function cardTitle({ title, type, cardiogym_activities: rows, activity }: CardData): string {
  return shownName(title || (type === 'cardiogym' && rows?.length === 1 ? rows[0]?.activity : activity));
}

/** Ids repeat between kinds, and what a program has only scheduled has none. */
export const entryKey = ({ type, data }: NotationRecord, index: number): string =>
  `${type} ${data.id ?? `${data.template_id} ${data.date} ${index}`}`;

export type DisplayState = 'performed' | 'planned' | 'missed' | 'skipped';

export function displayState({ status, date }: NotationData, today: Day): DisplayState {
  if (status === 'planned' && date < today) return 'missed';
  return status ?? 'performed';
}
