/**
 * Everything that the services remember, as plain JSON. Each area adds its own member:
 * `declare module '../core/db' { interface Db { diary: DiaryDb } }`.
 */
export interface Db {
  lastId: number;
  /** How far the sandbox's clock is from the real one. */
  clockOffsetMs: number;
}

/** Ids are unique over all kinds of record, and above the fixed ones of the demo data. */
export function nextId(db: Db): number {
  db.lastId += 1;
  return db.lastId;
}

export const now = (db: Db): Date => new Date(Date.now() + db.clockOffsetMs);

/** As the services write it, "YYYY-MM-DD HH:mm:ss", which is also the Swedish form. */
export const timestamp = (moment: Date): string => moment.toLocaleString('sv-SE');

const two = (value: number) => String(value).padStart(2, '0');

/** A local day as "YYYY-MM-DD", counted from the sandbox's today. */
export function day(db: Db, daysAhead = 0): string {
  const date = now(db);
  date.setDate(date.getDate() + daysAhead);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** The same numbers from 0 up to 1 for the same seed, so that demo data is varied and yet repeatable. */
export function seededRandom(seed: string): () => number {
  let state = [...seed].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16777619), 2166136261);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
