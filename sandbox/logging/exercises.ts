/*
 * Builds the catalogue of strength exercises from one line of names per muscle group, and adds to
 * each the video and instruction that the demonstrations hold under its name. It is made once at
 * load, and both lookups search that same list.
 */
import type { StrengthExercise } from '@/api/logging/catalogueRecords';
import { found } from '../core/refusal';
import { demonstrations } from './demonstrations';

/**
 * Ids follow the order here: Bench press is 101, Dip 107, Deadlift 108. A name added in the middle
 * moves all ids behind it.
 */
const byMuscleGroup = {
  Chest: 'Bench press, Incline bench press, Dumbbell press, Chest fly, Cable crossover, Push-up, Dip',
  Back: 'Deadlift, Barbell row, Dumbbell row, Seated row, Lat pulldown, Pull-up, Chin-up, Back extension',
  Legs: 'Squat, Front squat, Goblet squat, Split squat, Lunge, Leg press, Leg extension, Leg curl, Calf raise, Wall sit',
  Glutes: 'Hip thrust, Glute bridge, Romanian deadlift, Step-up, Cable kickback, Hip abduction',
  Shoulders: 'Overhead press, Dumbbell shoulder press, Lateral raise, Front raise, Reverse fly, Face pull, Shrug',
  Arms: 'Biceps curl, Hammer curl, Preacher curl, Triceps pushdown, Triceps extension, Close-grip bench press',
  Core: 'Plank, Side plank, Crunch, Sit-up, Russian twist, Leg raise, Dead bug, Bird dog',
  'Full body':
    "Kettlebell swing, Burpee, Mountain climber, Jumping jack, Box jump, Thruster, Power clean, Farmer's walk",
};

/** Their ids count from 101. */
export const strengthExercises: readonly StrengthExercise[] = Object.entries(byMuscleGroup)
  .flatMap(([group, names]) => names.split(', ').map((name) => ({ name, group_name: group, group: { name: group } })))
  .map((exercise, index) => ({ id: index + 101, ...exercise, ...demonstrations[exercise.name] }));

/**
 * An unknown id, such as 100, gives undefined, and the caller has to deal with that.
 */
export const findExercise = (id: number): StrengthExercise | undefined =>
  strengthExercises.find((exercise) => exercise.id === id);

/**
 * Meant for names that must exist, matched by exact spelling.
 */
export const exerciseNamed = (name: string): StrengthExercise =>
  found(
    strengthExercises.find((exercise) => exercise.name === name),
    `exercise "${name}"`,
  );
