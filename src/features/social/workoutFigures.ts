import type { FeedWorkout } from '@/api/social/records';
import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { getDistanceUnitName } from '@/i18n/unitTexts';
import { getDistanceInLocalUnit } from '@/lib/units';

export interface Figure {
  caption: string;
  value?: string | number | null;
  unit?: string;
}

export interface FigureOptions {
  /** Shows the points of a company challenge. */
  showScore?: boolean;
  distanceUnit?: string;
}

export function workoutFigures(workout: FeedWorkout, { showScore, distanceUnit }: FigureOptions): Figure[] {
  const { score, duration_unit, kcal, intensity } = workout;
  const duration = workout.duration ?? 0;
  const distance = getDistanceInLocalUnit(workout.distance ?? 0, distanceUnit);
  const time =
    duration > 60 && duration_unit === 'seconds'
      ? { value: Math.floor(duration / 60), unit: strings('minutes_short') }
      : { value: duration, unit: duration_unit };
  return [
    showScore && score ? { caption: strings('score'), value: score } : null,
    duration > 0 ? { caption: strings('home.time'), ...time } : null,
    distance > 0
      ? { caption: strings('home.distance'), value: distance, unit: getDistanceUnitName(distanceUnit) }
      : null,
    config.showKcal ? { caption: strings('home.calories'), value: kcal === 0 ? '-' : kcal } : null,
    { caption: strings('home.intensity'), value: intensity },
  ].filter((figure) => figure !== null);
}
