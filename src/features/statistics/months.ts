import type { NotationRecord } from '@/api/diary/records';
import { dateText } from '@/i18n/dates';

export interface MonthSection {
  /** The month's name. Its year only tells it from others in the list. */
  title: string;
  key: string;
  data: NotationRecord[];
}

/** The entries by month, each in the place of its first. */
export function byMonth(entries: readonly NotationRecord[]): MonthSection[] {
  const months = new Map<string, MonthSection>();
  for (const entry of entries) {
    const key = entry.data.date.slice(0, 7);
    const month = months.get(key) ?? { title: dateText(entry.data.date, 'MMMM'), key, data: [] };
    month.data.push(entry);
    months.set(key, month);
  }
  return [...months.values()];
}
