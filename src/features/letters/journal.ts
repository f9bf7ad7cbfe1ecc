import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { NotationRecord } from '@/api/diary/records';
import { weekdayText } from '@/features/calendar/dateTexts';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { addDays, type Day, toDay } from '@/lib/days';

// For the ordinal day of the month.
dayjs.extend(advancedFormat);

export type Post = NotationRecord<'image'>;

const writtenAt = ({ data }: Post): string => data.created_at ?? data.date;

const secondOf = (post: Post): number => dayjs(writtenAt(post)).unix() || 0;

/** The posts of a diary, newest first by when they were written: an edit moves none. */
export const postsOf = (diary: readonly NotationRecord[]): Post[] =>
  diary.filter((entry) => entry.type === 'image').sort((a, b) => secondOf(b) - secondOf(a));

/** When a post was written, as seen from `today`. The week begins as the member's language has it. */
export function postDate(post: Post, today: Day): string {
  const day = toDay(writtenAt(post));
  if (day === today) return strings('today');
  if (day === addDays(today, -1)) return strings('yesterday');
  return dayjs(day).isSame(today, 'week') ? weekdayText(day) : dateText(day, 'MMMM Do YYYY');
}
