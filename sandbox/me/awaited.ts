/*
 * Keeps a waiting list of connected sources, and turns it into diary entries when an import is
 * asked for. Connecting a gym or service puts an item on the list; importing takes all of one
 * member's items off, writes their entries and returns the counts. The list is shared by all
 * members and has to be set before either step.
 */
import type { ImportCounts } from '@/api/me/importRecords';
import { type Db, day } from '../core/db';
import { addEntry } from '../diary/entries';
import { workoutOf } from '../diary/workouts';

export type ImportKind = 'workouts' | 'weight' | 'steps';

/** What someone will be handed by a gym or a service that they have just connected. */
interface Awaited {
  userId: number;
  source: string;
  /**
   * A kind that bring doesn't know, such as "nutrition", is passed over.
   */
  kinds: readonly string[];
}

declare module '../core/db' {
  interface Db {
    awaitedImports: Awaited[];
  }
}

export const awaitImport = (db: Db, awaited: Awaited): void => void db.awaitedImports.push(awaited);

/** Two workouts, a weighing, a day's steps: whatever the source has of these. */
function bring(db: Db, { userId, source, kinds }: Awaited): void {
  // The source is stamped on every entry, which lets a service's data be found and deleted later.
  const from = (daysAhead: number) => ({ date: day(db, daysAhead), import_source: source });
  if (kinds.includes('workouts')) {
    const isGym = source === 'gym';
    // A gym brings sessions from 12 and 19 days ago, any other source runs from yesterday and 4
    // days ago.
    for (const daysAhead of isGym ? [-12, -19] : [-1, -4]) {
      const figures = isGym ? { duration: 2700 } : { duration: 1980, distance: 5.6 };
      const workout = workoutOf(isGym ? 'Indoor cycling' : 'Running', { ...from(daysAhead), ...figures });
      addEntry(db, userId, 'workout', workout);
    }
  }
  if (kinds.includes('weight')) addEntry(db, userId, 'weight', { ...from(0), value: 68.2 });
  if (kinds.includes('steps')) addEntry(db, userId, 'steps', { ...from(-1), value: 9120 });
}

export function importAwaited(db: Db, userId: number): ImportCounts {
  const own = db.awaitedImports.filter((awaited) => awaited.userId === userId);
  // Taken off the list before anything is written, so a second import brings nothing twice.
  db.awaitedImports = db.awaitedImports.filter((awaited) => awaited.userId !== userId);
  for (const awaited of own) bring(db, awaited);
  // Counts sources, not entries. Workouts are doubled because each source brings two: Fitbit and
  // Polar together give 4 workouts, 1 step count and 1 weighing.
  const sourcesOf = (kind: ImportKind) => own.filter(({ kinds }) => kinds.includes(kind)).length;
  return {
    imported_workouts_count: sourcesOf('workouts') * 2,
    imported_step_notations_count: sourcesOf('steps'),
    imported_weight_notations_count: sourcesOf('weight'),
  };
}
