/*
 * Makes workout data out of an activity, a date and a form. The factories lifting, outing and
 * timed take the fixed part and return a Session, which the history and week seeders call to get
 * data for addEntry. No random numbers are drawn here, so variety comes from the form that the
 * caller passes.
 */
import type { WorkoutData } from '@/api/diary/records';
import type { ExerciseEntry, WorkoutOrderItem } from '@/api/workouts/records';
import { activityNamed } from '../logging/activities';
import { exerciseNamed } from '../logging/exercises';
import { workoutOf } from './workouts';

/** Makes a workout for a day. `form` runs from 0 to 1: the higher, the longer, faster and heavier. */
export type Session = (date: string, form: number) => WorkoutData;

/**
 * Gives seconds, but in whole minutes: 52.5 becomes 53, so 3180.
 */
const minutes = (count: number) => Math.round(count) * 60;

/** As the player leaves it: with what was done beside the plan. */
function set(name: string, reps: number, kilos = 0): ExerciseEntry {
  // Rounds to steps of 2.5 kg: 56.7 / 2.5 = 22.68 becomes 23, so 57.5.
  const weight = Math.round(kilos / 2.5) * 2.5;
  const data = { exercise_id: exerciseNamed(name).id, name, reps, weight, duration: 0 };
  return {
    type: 'exercise',
    data: { ...data, execution_type: 'reps', reps_completed: reps, weight_completed: weight },
  };
}

/**
 * The first set is lighter: a squat of 63 kg gives 57.5, 62.5 and 62.5 after rounding.
 */
const threeSets = (name: string, reps: number, weight: number) => [0.9, 1, 1].map((of) => set(name, reps, weight * of));

/**
 * A function, so that each workout gets objects of its own.
 */
const finisher = (): WorkoutOrderItem => ({
  type: 'lap',
  data: {
    type: 'iterations',
    title: 'Core finisher',
    iterations: 2,
    rules: 'Go straight from one exercise to the next.',
    lap_order: [
      {
        type: 'exercise',
        data: { exercise_id: exerciseNamed('Plank').id, name: 'Plank', duration: 45, execution_type: 'time' },
      },
      set('Russian twist', 20, 5),
      { type: 'rest', data: { duration: 30 } },
    ],
  },
});

/**
 * Form scales the weights from 80 to 105 percent and the time from 45 to 60 minutes.
 */
const lifting =
  (title: string, lifts: [name: string, reps: number, weight: number][]): Session =>
  (date, form) =>
    workoutOf('Strength training', {
      date,
      title,
      duration: minutes(45 + form * 15),
      borgscale: 14,
      workout_order: [
        ...lifts.flatMap(([name, reps, weight]) => threeSets(name, reps, weight * (0.8 + form * 0.25))),
        { type: 'rest', data: { duration: 90 } },
        finisher(),
      ],
    });

export const legDay = lifting('Leg day', [
  ['Squat', 8, 60],
  ['Romanian deadlift', 10, 50],
  ['Hip thrust', 10, 70],
]);

export const upperBody = lifting('Upper body', [
  ['Bench press', 8, 40],
  ['Seated row', 10, 42],
  ['Overhead press', 8, 25],
]);

/** The title that marks a workout with a trainer. */
export const PERSONAL_TRAINING = 'Personal training';

export const withTrainer = lifting(PERSONAL_TRAINING, [
  ['Squat', 8, 55],
  ['Bench press', 8, 38],
  ['Seated row', 10, 40],
]);

const outing =
  (activity: string, kilometres: number, secondsPerKm: number, title?: string): Session =>
  (date, form) => {
    // The time below uses this rounded distance, so the two agree. At form 0.5 an easy run is 5.5
    // km in 5.5 * 345 * 1.01, so 1916 s.
    const distance = Math.round(kilometres * (0.8 + form * 0.4) * 10) / 10;
    // The date names the route picture, so outings on one day share its address. That path is
    // encoded whole, slashes included.
    return workoutOf(activity, {
      date,
      title,
      distance,
      duration: Math.round(distance * secondsPerKm * (1.06 - form * 0.1)),
      pulse_average: Math.round(152 - form * 10),
      pulse_max: Math.round(178 - form * 6),
      route_image_url: encodeURIComponent(`/media/route/${date}.svg`),
    });
  };

export const easyRun = outing('Running', 5.5, 345);
export const longRun = outing('Running', 11, 365, 'Long run');
export const ride = outing('Cycling', 28, 150);

/**
 * Ignores form, so the length stays the same however fit the member is.
 */
export const timed =
  (activity: string, length: number, intensity: WorkoutData['intensity'] = 'normal'): Session =>
  (date) =>
    workoutOf(activity, { date, duration: minutes(length), intensity });

export const gymCardio: Session = (date) => {
  // The rows of 15 and 20 minutes add up to the 35 given below, so change them together.
  const row = (activity: string, length: number, distance: number) => ({
    activity,
    activity_id: activityNamed(activity).id,
    duration: minutes(length),
    distance,
  });
  return workoutOf('Gym cardio', {
    date,
    duration: minutes(35),
    intensity: 'high',
    cardiogym_activities: [
      { ...row('Rowing machine', 15, 3.2), intensity: 'high', comment: 'Five times 500 m' },
      row('Treadmill', 20, 3.4),
    ],
  });
};
