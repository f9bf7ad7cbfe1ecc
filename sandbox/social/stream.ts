import { type Db, day, nextId, now } from '../core/db';
import type { Fields } from '../core/Fields';
import { found } from '../core/refusal';
import { type Entry, isPerformed } from '../diary/entries';
import { present } from '../diary/present';
import { reactionsOf, type Target } from '../diary/reactions';
import { findMember } from '../user/members';
import { socialUser } from './friendships';

const PAGE = 10;

export interface StoredItem {
  id: number;
  type: string;
  userId: number;
  created_at: string;
  groupId?: number;
  /** An item that shows a diary entry names it. Any other holds its `object`. */
  entryId?: number;
  object?: object;
  /** It keeps its place, since a page may be asked for by its id. */
  removed?: boolean;
}

declare module '../core/db' {
  interface Db {
    stream: StoredItem[];
  }
}

export function addItem(db: Db, item: Omit<StoredItem, 'id' | 'created_at'> & Partial<StoredItem>): StoredItem {
  const stored = { ...item, id: item.id ?? nextId(db), created_at: item.created_at ?? now(db).toISOString() };
  db.stream.push(stored);
  return stored;
}

/** A time of day that is at least two hours ago, and differs from seed to seed. */
export function momentOn(db: Db, date: string, seed: number): string {
  const moment = new Date(`${date}T06:30`).getTime() + ((seed * 97) % 840) * 60_000;
  return new Date(Math.min(moment, now(db).getTime() - (120 + ((seed * 97) % 420)) * 60_000)).toISOString();
}

const isShared = (entry: Entry) =>
  isPerformed(entry) && (entry.type === 'workout' || (entry.type === 'image' && entry.data.access !== 'private'));

/** Gives every shared diary entry its item. One that is logged for today goes on top, unless it is demo data. */
export function publishEntries(db: Db, { seeding = false } = {}): void {
  const published = new Set(db.stream.map(({ entryId }) => entryId));
  for (const { type, userId, data } of db.diary.filter(isShared)) {
    if (data.id === undefined || published.has(data.id)) continue;
    const isNews = !seeding && data.date >= day(db);
    addItem(db, { type, userId, entryId: data.id, created_at: isNews ? undefined : momentOn(db, data.date, data.id) });
  }
}

const entryOf = (db: Db, { entryId }: StoredItem) => db.diary.find(({ data }) => data.id === entryId);

function isThere(db: Db, item: StoredItem): boolean {
  if (item.removed || !findMember(db, item.userId)) return false;
  const entry = item.entryId === undefined ? undefined : entryOf(db, item);
  return entry ? isShared(entry) : item.entryId === undefined;
}

export const findItem = (db: Db, id: number) =>
  found(
    db.stream.find((item) => item.id === id && isThere(db, item)),
    'item',
  );

/** An entry has the same comments and boosts in the feed as in the diary. */
export const targetOf = ({ id, type, entryId }: StoredItem): Target =>
  entryId === undefined ? { kind: 'streamitem', id } : { kind: type, id: entryId };

export function presentItem(db: Db, item: StoredItem, viewerId: number) {
  const { id, type, created_at, userId, entryId } = item;
  const entry = entryId === undefined ? undefined : entryOf(db, item);
  const group = db.groups.find((each) => each.id === item.groupId);
  return {
    id,
    type,
    created_at,
    user: socialUser(db, userId),
    user_id: userId,
    group: group && { id: group.id, name: group.name },
    object: {
      created_at,
      content: entry?.type === 'image' ? entry.data.comment : undefined,
      ...(entry ? present(db, entry, viewerId).data : item.object),
      ...reactionsOf(db, targetOf(item), viewerId),
    },
  };
}

/** The items that `belongs` picks, newest first, from after the query's `last_id`. */
export function pageOf(db: Db, viewerId: number, query: Fields, belongs: (item: StoredItem) => boolean) {
  publishEntries(db);
  const all = db.stream.toSorted((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id);
  const start = all.findIndex(({ id }) => String(id) === query.optional('last_id')) + 1;
  const due = all.slice(start).filter((item) => belongs(item) && isThere(db, item));
  const items = due.slice(0, PAGE).map((item) => presentItem(db, item, viewerId));
  return { items, last_id: due.length > PAGE ? items.at(-1)?.id : null };
}
