import type { NotationDataByType, NotationType, SchedulePlace } from '@/api/diary/records';
import { type Db, nextId } from '../core/db';
import { refuse } from '../core/refusal';

/** An entry as it is kept. What follows from it (pace, change, comments, the owner's name) is added by `present`. */
export type Entry<Type extends NotationType = NotationType> = {
  [Each in Type]: { userId: number; type: Each; data: NotationDataByType[Each] };
}[Type];

declare module '../core/db' {
  interface Db {
    /** The entries of all members, in the order in which they were added. */
    diary: Entry[];
  }
}

/** Gives the entry an id, unless it has one or is only scheduled by a program. It counts as performed unless told. */
export function addEntry<Type extends NotationType>(
  db: Db,
  userId: number,
  type: Type,
  data: NotationDataByType[Type],
): Entry<Type> {
  const id = data.id ?? (data.scheduled_notation_info ? undefined : nextId(db));
  const entry = { userId, type, data: { ...data, id, status: data.status ?? 'performed' } } as Entry<Type>;
  db.diary.push(entry as Entry);
  return entry;
}

export function removeEntry(db: Db, entry: Pick<Entry, 'data'>): void {
  db.diary = db.diary.filter((held) => held.data !== entry.data);
}

export const isPerformed = ({ data }: Pick<Entry, 'data'>): boolean => data.status === 'performed';

/** A member's entries, oldest first. */
export const entriesOf = (db: Db, userId: number): Entry[] =>
  db.diary.filter((entry) => entry.userId === userId).sort((a, b) => a.data.date.localeCompare(b.data.date));

/** The data of what a member has done of one kind, oldest first. */
export const performedOf = <Type extends NotationType>(db: Db, userId: number, type: Type) =>
  entriesOf(db, userId)
    .filter((entry) => entry.type === type && isPerformed(entry))
    .map(({ data }) => data as NotationDataByType[Type]);

export const findEntry = <Type extends NotationType>(db: Db, type: Type, id: number) =>
  db.diary.find((entry) => entry.type === type && entry.data.id === id) as Entry<Type> | undefined;

/** The app knows code 14, and tells the member that the entry is gone. */
export const notFound = (): never => refuse(404, 14, 'Object not found');

export function ownEntry<Type extends NotationType>(db: Db, userId: number, type: Type, id: number): Entry<Type> {
  const entry = findEntry(db, type, id) ?? notFound();
  return entry.userId === userId ? entry : refuse(403, 403, "The entry is someone else's");
}

export function scheduledEntry<Type extends NotationType>(db: Db, userId: number, type: Type, place?: SchedulePlace) {
  const isThere = ({ data: { scheduled_notation_info: held } }: Entry) =>
    held !== undefined &&
    held.scheduled_diaryscheme_id === place?.scheduled_diaryscheme_id &&
    held.scheduled_day_id === place.scheduled_day_id;
  return entriesOf(db, userId).find((entry) => entry.type === type && isThere(entry)) as Entry<Type> | undefined;
}
