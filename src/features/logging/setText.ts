/*
 * Writes one set as a short text, by its time or by its repetitions and weight.
 */
import type { ExerciseData } from '@/api/workouts/records';
import { minutesText, secondsText } from '@/i18n/times';
import { weightText } from '@/i18n/unitTexts';

/** "10 x 22.5 kg", or for a timed set "1 min 5 sec". */
export function setText({ execution_type, duration, reps, weight }: Partial<ExerciseData>, unit: string): string {
  if (execution_type !== 'time') {
    return `${reps ?? 0} x ${weightText(weight ?? 0, unit)}`;
  }
  const total = duration ?? 0;
  // For 65 this is 5, which leaves 60, still in seconds, for minutesText.
  const seconds = total % 60;
  return `${minutesText(total - seconds)} ${secondsText(seconds)}`;
}
