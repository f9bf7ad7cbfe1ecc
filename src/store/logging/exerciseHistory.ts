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

/** Undefined when the history cannot be read. */
export async function getExerciseDataFromStorage(): Promise<ExerciseHistoryEntry[] | undefined> {
  const text = await memberTexts.get(KEY).catch(() => undefined);
  if (text === null) return [];
  const history = parseJson(text);
  return Array.isArray(history) ? history.filter(isEntry) : undefined;
}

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
  const held = ((await getExerciseDataFromStorage()) ?? []).map(({ id, data }) => [id, data] as const);
  const history = [...new Map([...held, ...latest])].map(([id, data]) => ({ id, data }));
  // The history is a convenience; a workout is saved just as well without it.
  await memberTexts.set(KEY, JSON.stringify(history)).catch(() => {});
}
