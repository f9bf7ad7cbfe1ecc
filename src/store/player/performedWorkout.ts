import type { ExerciseData, LapData, WorkoutOrderItem, WorkoutTemplate } from '@/api/workouts/records';
import { toDay } from '@/lib/days';
import { isLeftBy, shows, traceOf } from '../once/traces';
import type { RootState } from '../types';
import { type ActiveWorkout, isOngoing, type WorkoutPlayerItem } from './items';
import { selectActiveWorkout } from './selectors';
import { templateKeyOf } from './state';
import { withoutIdleHours } from './transitions';

const numberOrNull = (value: number) => (Number.isNaN(value) ? null : value);

function performedEntries(item: WorkoutPlayerItem): WorkoutOrderItem[] {
  if (item.type === 'timed_lap' && item.completed) return [{ ...item, type: 'lap' }];
  if (item.type !== 'exercise' || !item.completed) return [];
  const reps = numberOrNull(Number.parseInt(String(item.data.reps_completed), 10));
  const weight = numberOrNull(Number.parseFloat(String(item.data.weight_completed)));
  return [{ ...item, data: { ...item.data, reps, weight } }];
}

/** What was done of a workout in the player: its completed exercises and timed laps, with the values that were entered. */
export const performedPart = (active: ActiveWorkout, now: number): WorkoutTemplate & { workout: [] } => ({
  status: 'performed',
  date: toDay(now),
  // The phone's clock may have been put back.
  duration: Math.max(0, Math.round((now - withoutIdleHours(active, now).start_time_millis) / 1000)),
  strength_exercises: active.strength_exercises,
  workout_order: active.workout.flatMap(performedEntries),
  workout: [],
});

/** Whether an entry of the diary holds the same sets. Its weights may have been rounded. */
const holds = (stored: readonly WorkoutOrderItem[] = [], sets: readonly WorkoutOrderItem[]): boolean =>
  stored.length === sets.length &&
  stored.every((item, index) => {
    const set: Partial<ExerciseData & Pick<LapData, 'done_iterations_completed'>> = sets[index]?.data ?? {};
    const { exercise_id, reps, weight, done_iterations_completed } = set;
    return shows(item.data, { exercise_id, reps, weight, done_iterations_completed });
  });

/** Names the tries to save a workout from the player. */
export const draftOf = ({ begunAt }: ActiveWorkout) => `played ${begunAt}`;

/** What a coach has scheduled has no id until it is performed. Here a save has done so whose answer was lost. */
function wasStoredAs(state: RootState, active: ActiveWorkout, entry: WorkoutTemplate): boolean {
  const sent = active.id ? undefined : traceOf(state, `workout ${draftOf(active)}`);
  return !!sent && (sent.id === entry.id || isLeftBy(sent, entry));
}

/** The workout in progress that belongs to an entry of the diary, as long as that does not hold the same sets. */
export function selectUnsent(state: RootState, entry: WorkoutTemplate): ActiveWorkout | undefined {
  const active = selectActiveWorkout(state, templateKeyOf(entry) ?? '');
  if (!isOngoing(active) || !(active.id === entry.id || wasStoredAs(state, active, entry))) return undefined;
  return holds(entry.workout_order, active.workout.flatMap(performedEntries)) ? undefined : active;
}
