/*
 * Checks how posts are dated and sorted, against a fixed day instead of the clock.
 */
import dayjs from 'dayjs';
import type { Language } from '@/config/languages';
import { setDateLocale } from '@/i18n/dates';
import { type Post, postDate, postsOf } from './journal';

/**
 * The date is the same in each post, so differences in label or order can come from created_at
 * alone.
 */
const post = (created_at: string, id = 1): Post => ({ type: 'image', data: { id, date: '2026-05-20', created_at } });

// The locale of dayjs is global, and would otherwise leak from a German row into later tests.
afterEach(() => void dayjs.locale('en'));

// Today is a Wednesday.
test.each<[string, string, Language?]>([
  ['2026-05-20 00:05:00', 'Today'],
  ['2026-05-19 23:55:00', 'Yesterday'],
  ['2026-05-18 12:00:00', 'Monday'],
  ['2026-05-17 12:00:00', 'Sunday'],
  ['2026-05-17 12:00:00', '17. Mai 2026', 'de'],
  ['2026-05-16 12:00:00', 'May 16th 2026'],
  ['2025-09-03 12:00:00', 'September 3rd 2025'],
  ['', ''],
])('a post of %j is labelled %j (%s)', async (created_at, label, language = 'en') => {
  await setDateLocale(language);
  expect(postDate(post(created_at), '2026-05-20')).toBe(label);
});

test('posts are sorted by when they were written, to the second, and other entries are none', () => {
  const diary = [
    post('2026-05-18 10:00:00', 1),
    post('2026-05-20 09:00:05', 2),
    { type: 'steps' as const, data: { id: 3, date: '2026-05-20', value: 5 } },
    post('2026-05-20 09:00:30', 4),
    post('2026-05-18 10:00:00', 5),
  ];
  // Post 4 is 25 seconds newer than post 2. Posts 1 and 5 are equally old and keep the order of
  // the diary.
  expect(postsOf(diary).map(({ data }) => data.id)).toEqual([4, 2, 1, 5]);
});
