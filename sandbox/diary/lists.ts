/*
 * Answers the paged lists of diary entries and the calendar, which counts markers per day.
 * Everything starts from a member's entries sorted oldest first by `entriesOf`. The general list
 * and the calendar pass them through `shownEntries`, while the list of one coach product hands
 * `pageOf` the unfiltered entries. Days are compared as plain text throughout, so they must keep
 * the form YYYY-MM-DD.
 */
import type { DiaryDay, NotationPage, NotationType } from '@/api/diary/records';
import { bookingMarkers } from '../booking/chain/bookings';
import type { Api, Call } from '../core/area';
import { day } from '../core/db';
import { isProgramOf } from '../letters/host';
import { type Entry, entriesOf, isPerformed } from './entries';
import { present } from './present';

/** These count as training; the other kinds are notes about the day. */
const training: NotationType[] = ['workout', 'task', 'test', 'torvaneapp_notation'];

/** Only Torvane has texts for the LIFO survey. */
const isLifo = ({ type, data }: Entry) => type === 'test' && data.type === 'lifo';
/** Of the journal. An edition that has one asks for pictures alone. */
const isPost = ({ type, data }: Entry) => type === 'image' && data.access === 'private';
/**
 * Private pictures come through only when `types` is exactly "image"; a request for
 * "image,workout" leaves them out.
 */
const shownEntries = (call: Call) =>
  entriesOf(call.db, call.me.user.id)
    .filter((entry) => !isLifo(entry) || call.editions.includes('torvane'))
    .filter((entry) => !isPost(entry) || call.query.optional('types') === 'image')
    .filter(({ data }) => isProgramOf(call, data.coachinfo?.unique_id));

/** An injury stands on every day that it lasts. */
const lastDayOf = (entry: Entry) => (entry.type === 'injury' ? entry.data.end_date : entry.data.date);

/**
 * A bare day is parsed as midnight UTC and written back in UTC, so adding 24 hours can't slip at a
 * change to summer time.
 */
const dayAfter = (date: string) => new Date(Date.parse(date) + 86_400_000).toISOString().slice(0, 10);

function pageOf(call: Call, isWanted: (entry: Entry) => boolean, entries = shownEntries(call)): NotationPage {
  const { db, me, query } = call;
  const [from, to] = ['min_date', 'max_date'].map((name) => query.has(name) && query.day(name));
  const selection = query.optional('selection');
  // The first test uses the last day, so an injury that began before `min_date` but still lasts
  // then is kept. A missing bound is false and filters nothing.
  const all = entries
    .filter((entry) => isWanted(entry) && (!selection || entry.data.status === selection))
    .filter((entry) => (!from || lastDayOf(entry) >= from) && (!to || entry.data.date <= to));
  // The filters above made a new array, so reversing in place leaves `entries` as it was.
  if (query.optional('sort') !== 'asc') all.reverse();
  const start = query.number('offset', 0);
  // With 45 matches, offset 20 and limit 20, `end` is 40 and so is `next_start`. From offset 40
  // `end` is 60, past the count, and null ends the paging.
  const end = start + query.number('limit', 20);
  return {
    diarynotations: all.slice(start, end).map((entry) => present(db, entry, me.user.id)),
    diarynotations_count: all.length,
    next_start: end < all.length ? end : null,
  };
}

/**
 * Any status but "performed" counts as open, so a skipped workout is "missed" once its day is
 * past, and "planned" until then.
 */
function markerOf(entry: Entry, today: string): keyof DiaryDay {
  if (isPerformed(entry)) return training.includes(entry.type) ? 'performed' : 'notations';
  return entry.data.date < today ? 'missed' : 'planned';
}

export function listRoutes(api: Api): void {
  api.get('v7/diarynotation', (call) => {
    const types = call.query.text('types').split(',');
    return pageOf(call, ({ type }) => types.includes(type));
  });

  api.get('v6/user/me/coachproduct/:id/diarynotation', (call) => {
    const { db, me, params } = call;
    return pageOf(call, ({ data }) => data.coachinfo?.unique_id === params.number('id'), entriesOf(db, me.user.id));
  });

  api.get('v4/diary/days', (call) => {
    const { db, me, query } = call;
    const [from, to] = [query.day('start_date'), query.day('end_date')];
    const days: Record<string, DiaryDay> = {};
    const count = (date: string, marker: keyof DiaryDay) => {
      if (date >= from && date <= to) days[date] = { ...days[date], [marker]: (days[date]?.[marker] ?? 0) + 1 };
    };
    for (const entry of shownEntries(call)) {
      const marker = markerOf(entry, day(db));
      // An injury from the 3rd to the 6th, asked for from the 5th, walks all four days, but
      // `count` drops the 3rd and 4th.
      for (let date = entry.data.date; date <= lastDayOf(entry) && date <= to; date = dayAfter(date)) {
        count(date, marker);
      }
    }
    if (call.editions.some((id) => id === 'fendra' || id === 'kelstad')) {
      for (const { date, marker } of bookingMarkers(db, me.user.id)) count(date, marker);
    }
    return { days };
  });
}
