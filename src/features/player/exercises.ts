import type { WorkoutExercise } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { secondsText } from '@/i18n/times';
import { weightText } from '@/i18n/unitTexts';
import type { EnteredValue, PlayedExerciseData, TimedLapItem } from '@/store/player/items';

type Amount = EnteredValue | null | undefined;

export const hasVideo = (exercise: Partial<WorkoutExercise> | undefined): boolean =>
  Boolean(exercise?.video?.id || exercise?.video?.url || exercise?.video?.playlist_url);

/** "10 reps ∙ 50 kg", or the repetitions alone for a set without a weight. */
export function setText({ reps, weight }: { reps?: Amount; weight?: Amount }, unit?: string): string {
  const count = strings('workout.x_reps', { count: Number(reps) || 0 });
  // The unit stays on the line of its number.
  return weight == null ? count : `${count} ∙ ${weightText(weight, unit).replace(' ', '\u00a0')}`;
}

/** What is to be done: a set or a time. */
export function taskText(data: PlayedExerciseData, unit?: string): string {
  if (data.execution_type === 'reps') return setText(data, unit);
  return data.execution_type === 'time' ? secondsText(data.duration) : '';
}

/** A timed lap's exercises, keyed by their place. Its rests are never listed. */
export const exercisesOf = ({ items }: TimedLapItem) =>
  items.flatMap((step, key) => (step.type === 'exercise' ? [{ key, step }] : []));
