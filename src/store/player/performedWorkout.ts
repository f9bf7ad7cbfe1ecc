import type { WorkoutOrderItem, WorkoutTemplate } from '@/api/workouts/records';
import { toDay } from '@/lib/days';
import type { ActiveWorkout, WorkoutPlayerItem } from './items';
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
