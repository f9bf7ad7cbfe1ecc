import { isRecord, parseJson } from '@/lib/records';
import { memberTexts } from '@/platform/memberTraces';

const KEY = 'EXERCISE_DATA';

type Amount = number | string | null | undefined;

/** The sets of the last workout that held the exercise. Weights are in kilograms. */
export interface ExerciseHistoryEntry {
  id: string;
  data: { reps: Amount; weight: Amount }[];
}

/** An item of a logged workout's order, or of the player's list. */
interface DoneItem {
  type?: string;
  completed?: boolean;
  exercise?: { name?: string } | null;
  data?: object;
}

type SetData = Partial<Record<'name' | 'execution_type', string>> &
  Partial<Record<'reps' | 'weight' | 'reps_completed' | 'weight_completed', Amount>>;

export const convertExerciseName = (name: string): string => name.toLowerCase().replaceAll(' ', '_');

/** An entered 0 is what was done, too. */
const doneOr = (done: Amount, planned: Amount): Amount => (done === '' ? planned : (done ?? planned));

const isEntry = (entry: unknown): entry is ExerciseHistoryEntry => isRecord(entry) && Array.isArray(entry.data);

/** Fails while the storage can't be read. A damaged text counts as none. */
async function readHistory(): Promise<ExerciseHistoryEntry[]> {
  const history = parseJson(await memberTexts.get(KEY));
  return Array.isArray(history) ? history.filter(isEntry) : [];
}

export const getExerciseDataFromStorage = (): Promise<ExerciseHistoryEntry[]> => readHistory().catch(() => []);

/** Remembers the sets that were counted in repetitions: the completed ones, or with `includeAll` every one. */
export async function saveExerciseDataInStorage(items: readonly DoneItem[], includeAll = false): Promise<void> {
  const latest = new Map<string, ExerciseHistoryEntry['data']>();
  for (const item of items) {
    const data: SetData = item.data ?? {};
    const name = item.exercise?.name || data.name;
    if (!name || data.execution_type !== 'reps' || !(includeAll || item.completed)) continue;
    const id = convertExerciseName(name);
    const set = { reps: doneOr(data.reps_completed, data.reps), weight: doneOr(data.weight_completed, data.weight) };
    latest.set(id, [...(latest.get(id) ?? []), set]);
  }
  try {
    const held = (await readHistory()).map(({ id, data }) => [id, data] as const);
    const history = [...new Map([...held, ...latest])].map(([id, data]) => ({ id, data }));
    await memberTexts.set(KEY, JSON.stringify(history));
  } catch {
    // The history is a convenience; a workout is saved just as well without it.
  }
}
