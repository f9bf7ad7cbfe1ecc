/*
 * Works out the figures of a workout from what was entered: pace, speed, energy, the exercises
 * used and the weight lifted. `completeWorkout` does this for the workout as a whole and for each
 * cardio row, and `workoutOf` builds a complete one from an activity's name. Nothing is stored
 * here; the caller gets a new object.
 */
import type { CardioRow, WorkoutData } from '@/api/diary/records';
import type { StrengthExercise } from '@/api/logging/catalogueRecords';
import type { WorkoutOrderItem } from '@/api/workouts/records';
import { activityNamed } from '../logging/activities';
import { findExercise } from '../logging/exercises';

const kcalPerMinute = { low: 4, normal: 7, average: 7, high: 10 };

/**
 * For 1800 seconds over 5 km the pace is 360 seconds, "06:00", the speed 10 km/h and the energy 30
 * × 7 = 210 kcal. Zero distance or duration gives zeros instead of a division by zero. Energy that
 * was sent wins unless it is 0.
 */
function figuresOf({ duration = 0, distance = 0, intensity = 'normal', kcal }: CardioRow) {
  const pace = distance ? Math.round(duration / distance) : 0;
  return {
    duration,
    duration_unit: 'seconds',
    distance: Math.round(distance * 100) / 100,
    distance_unit: 'km',
    pace: [Math.floor(pace / 60), pace % 60].map((part) => String(part).padStart(2, '0')).join(':'),
    speed: duration ? Math.round((distance / duration) * 36_000) / 10 : 0,
    intensity,
    kcal: kcal || Math.round((duration / 60) * kcalPerMinute[intensity]),
  };
}

/** Every set, with those of a block as many times as the block is done. */
function setsOf(order: readonly WorkoutOrderItem[] = []): { id: number; lifted: number }[] {
  return order.flatMap((item) => {
    if (item.type === 'exercise') {
      return [{ id: item.data.exercise_id, lifted: Number(item.data.reps) * Number(item.data.weight) || 0 }];
    }
    // A block of two sets done three times yields six. Missing or unreadable iterations count as
    // one, and blocks may hold blocks.
    if (item.type !== 'lap') return [];
    return Array.from({ length: Number(item.data.iterations) || 1 }, () => setsOf(item.data.lap_order)).flat();
  });
}

/** Adds what the services work out when a workout is saved: pace, speed, energy, exercises and lifted weight. */
export function completeWorkout(workout: WorkoutData): WorkoutData {
  const sets = setsOf(workout.workout_order);
  // Each exercise appears once, in order of first use. The record sent along is preferred to the
  // catalogue's.
  const exercises = [...new Set(sets.map(({ id }) => id))].map(
    (id) => workout.strength_exercises?.find((sent) => sent.id === id) ?? findExercise(id),
  );
  const rows = (workout.cardiogym_activities ?? []).map((row, index) => ({ ...row, ...figuresOf(row), id: index + 1 }));
  // The defaults give way to the workout's fields, and the computed figures override them. Rows of
  // 100 and 150 kcal give 250 if the workout names no energy; if that sum is 0 too, it is
  // estimated from the duration.
  return {
    pulse_average: 0,
    pulse_max: 0,
    images: [],
    workout_order: [],
    ...workout,
    ...figuresOf({ ...workout, kcal: workout.kcal || rows.reduce((sum, { kcal }) => sum + kcal, 0) }),
    cardiogym_activities: rows,
    strength_exercises: exercises.filter((exercise): exercise is StrengthExercise => exercise !== undefined),
    weight_lifted: Math.round(sets.reduce((sum, { lifted }) => sum + lifted, 0)),
  };
}

/** A workout of one of the catalogue's activities, ready for `addEntry`. */
export function workoutOf(activity: string, fields: Partial<WorkoutData> & Pick<WorkoutData, 'date'>): WorkoutData {
  const { id, type, icon_id } = activityNamed(activity);
  return completeWorkout({ type, activity, activity_id: id, icon_id, ...fields });
}
