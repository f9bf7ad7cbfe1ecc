import { parseDecimal, roundTo } from '@/lib/numbers';
import { getWeightInKg, getWeightInLocalUnit } from '@/lib/units';
import { convertExerciseName } from '@/store/logging/exerciseHistory';
import type { ExerciseItem, PlayedExerciseData, WorkoutPlayerItem } from '@/store/player/items';

/** The repetitions and kilograms of one set. */
export interface SetValues {
  reps: number;
  weight: number;
}

export type SetField = keyof SetValues;

const LONGEST_TEXT = { reps: 3, weight: 6 };

const firstNumber = (...amounts: unknown[]) =>
  amounts.map((amount) => Number.parseFloat(String(amount))).find(Number.isFinite) ?? 0;

export const plannedValues = ({
  reps,
  weight,
}: Pick<PlayedExerciseData, 'weight'> & { reps?: unknown }): SetValues => ({
  reps: Math.trunc(firstNumber(reps)),
  weight: firstNumber(weight),
});

/** What the member has entered, 0 included; else what an earlier set carries over; else the plan. */
export const valuesOf = (data: PlayedExerciseData, carried?: PlayedExerciseData): SetValues => ({
  reps: Math.trunc(firstNumber(data.reps_completed, carried?.reps_completed, data.reps)),
  weight: firstNumber(data.weight_completed, carried?.weight_completed, data.weight),
});

export const keyOf = ({ exercise }: ExerciseItem): string => convertExerciseName(exercise?.name ?? '');

/**
 * The last set of the same exercise that was completed with both repetitions and a weight. Sets that are planned to grow
 * heavier keep their own plans.
 */
export function lastSetLike(items: readonly WorkoutPlayerItem[], like: ExerciseItem): PlayedExerciseData | undefined {
  const key = keyOf(like);
  const plan = plannedValues(like.data);
  const isPlannedAlike = ({ data }: ExerciseItem) => {
    const { reps, weight } = plannedValues(data);
    return reps === plan.reps && weight === plan.weight;
  };
  const isDoneSet = (item: WorkoutPlayerItem): item is ExerciseItem =>
    item.type === 'exercise' &&
    item.completed &&
    Boolean(item.data.reps_completed && item.data.weight_completed) &&
    keyOf(item) === key &&
    isPlannedAlike(item);
  return items.findLast(isDoneSet)?.data;
}

/** A value as its field shows it. Kilograms keep their quarters. */
export function fieldText(field: SetField, value: number, unit?: string): string {
  const converts = field === 'weight' && (unit === 'lbs' || unit === 'stones');
  return String(converts ? getWeightInLocalUnit(value, unit) : roundTo(value, 2));
}

/** What a field shows and means after a keystroke. Null when the keystroke is to be ignored. */
export function readTyped(field: SetField, typed: string, planned: number, unit?: string) {
  const text = typed.length > LONGEST_TEXT[field] ? '0' : typed.replace(',', '.');
  if (text === '') return { text, value: planned };
  const number = parseDecimal(text);
  if (number === null) return null;
  return { text, value: field === 'weight' ? getWeightInKg(number, unit) : Math.trunc(number) };
}
