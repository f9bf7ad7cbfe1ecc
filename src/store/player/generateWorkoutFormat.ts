import type { ExerciseEntry, LapData, WorkoutTemplate } from '@/api/workouts/records';
import { plannedSet } from '../workouts/templateOf';
import type { LapExercise, RestItem, WorkoutFormat, WorkoutPlayerItem } from './items';

/** From here on only the first round of a block is written out: the app would freeze at a count such as 1e300. */
const MOST_STEPS = 1000;

const runsAgainstTheClock = ({ type }: LapData) => type === 'time' || type === 'time_iterations';

/** Flattens a workout's nested order into the steps that the player shows, with every round of a block written out. */
export function generateWorkoutFormat(template: WorkoutTemplate): WorkoutFormat {
  // Reversed, so that the first of two records with one id wins.
  const records = new Map([...(template.strength_exercises ?? [])].reverse().map((record) => [record.id, record]));
  const workout: WorkoutPlayerItem[] = [];
  let exercises = 0;
  let blocks = 0;

  const exerciseOf = (entry: ExerciseEntry): LapExercise => ({
    ...entry,
    data: plannedSet(entry.data),
    exercise: records.get(entry.data.exercise_id),
    completed: false,
  });

  const stepsOf = ({ lap_order }: LapData) =>
    (lap_order ?? []).flatMap((entry): (LapExercise | RestItem)[] => {
      if (entry.type === 'exercise') return [exerciseOf(entry)];
      return entry.type === 'rest' ? [{ ...entry, completed: false }] : [];
    });

  function addTimedLap(data: LapData, index: number) {
    workout.push(
      { type: 'block', index: blocks++ },
      { type: 'timed_lap', exerciseIndex: exercises++, index, data, items: stepsOf(data) },
    );
  }

  function addRounds(data: LapData) {
    const { title, comment, rules, iterations = 0 } = data;
    workout.push({ type: 'block', index: blocks++, title, comment, rules });
    for (let round = 0; round < iterations && (round === 0 || workout.length < MOST_STEPS); round++) {
      if (iterations > 1) workout.push({ type: 'lap', data, index: round });
      for (const step of stepsOf(data)) {
        workout.push(
          step.type === 'rest'
            ? { ...step, showSideBar: true }
            : { ...step, showSideBar: true, exerciseIndex: exercises++ },
        );
      }
    }
  }

  for (const [index, entry] of (template.workout_order ?? []).entries()) {
    if (entry.type === 'exercise') {
      const step = exerciseOf(entry);
      const data = { ...step.data, weight: entry.data.weight?.toString() };
      workout.push({ ...step, data, exercise: step.exercise ?? {}, exerciseIndex: exercises++ });
    } else if (entry.type === 'rest') {
      workout.push({ ...entry, completed: false });
    } else if (entry.type === 'lap') {
      if (runsAgainstTheClock(entry.data)) addTimedLap(entry.data, index);
      else addRounds(entry.data);
      workout.push({ type: 'block_end', index });
    }
  }

  const first = workout.findIndex(({ type }) => type === 'exercise' || type === 'timed_lap');
  return { workout, selectedIndex: first < 0 ? undefined : first, totalNumberExercises: exercises };
}
