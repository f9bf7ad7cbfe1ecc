/*
 * Turns the stored order of a workout into rows that a screen can draw without looking anything
 * up. The order is a tree, since a lap holds an order of its own, and the rows keep that shape: a
 * block carries its inner rows. Sets name their exercise only by id, so the list of exercises must
 * come along.
 */
import type { ExerciseData, LapData, WorkoutExercise, WorkoutOrderItem } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { secondsText } from '@/i18n/times';
import { weightText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';

export type PerformedRow =
  | { kind: 'set'; name: string; text: string }
  | { kind: 'rest'; text: string }
  | ({ kind: 'block'; number: number; rows: PerformedRow[] } & Pick<LapData, 'title' | 'comment' | 'rules'>);

/**
 * Another execution type gives an empty text, but the set keeps its row and name.
 */
function setText({ execution_type, reps, weight, duration }: ExerciseData, unit?: string): string {
  if (execution_type === 'time') return secondsText(duration);
  if (execution_type !== 'reps') return '';
  const count = strings('workout.x_reps', { count: Number(reps) });
  return joinTexts([count, weightText(weight, unit)], ' x ');
}

/** The sets, rests and blocks of a workout in words. Blocks are numbered in reading order, also inside each other. */
export function performedRows(
  order: readonly WorkoutOrderItem[],
  exercises: readonly WorkoutExercise[],
  weightUnit?: string,
): PerformedRow[] {
  // Shared by all depths of the recursion; a counter inside rowsOf would start again in each
  // block.
  let blocks = 0;
  const rowsOf = (items: readonly WorkoutOrderItem[]): PerformedRow[] =>
    items.flatMap(({ type, data }): PerformedRow[] => {
      if (type === 'rest') return [{ kind: 'rest', text: `${strings('workout.rest')} ${secondsText(data.duration)}` }];
      if (type === 'lap') {
        // Counted before the inner rows are built, so an outer block comes before its inner ones:
        // a lap holding a lap, then a third beside it, get 1, 2 and 3.
        blocks += 1;
        const { title, comment, rules } = data;
        return [{ kind: 'block', number: blocks, title, comment, rules, rows: rowsOf(data.lap_order ?? []) }];
      }
      // A set whose exercise is not in the list is left out, as is an item of an unknown type.
      const exercise = type === 'exercise' && exercises.find(({ id }) => id === data.exercise_id);
      return exercise ? [{ kind: 'set', name: exercise.name, text: setText(data, weightUnit) }] : [];
    });
  return rowsOf(order);
}
