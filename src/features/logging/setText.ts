import type { ExerciseData } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { weightText } from '@/i18n/unitTexts';

/** "10 x 22.5 kg", or for a timed set "1 min 5 sec". */
export function setText({ execution_type, duration, reps, weight }: Partial<ExerciseData>, unit: string): string {
  if (execution_type !== 'time') {
    return `${reps ?? 0} x ${weightText(weight, unit)}`;
  }
  const total = duration ?? 0;
  return `${Math.floor(total / 60)} ${strings('minutes_short')} ${total % 60} ${strings('seconds_short')}`;
}
